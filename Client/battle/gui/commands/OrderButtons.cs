/*
 * Puts units up for sale on cards in the battle HUD, either for one selected building or for
 * whichever own building delivers soonest. The shared base class draws the card and sends the
 * purchase, while the two subclasses decide when a tap is accepted. Initiate has to come first,
 * because it hands over the building or buildings and calls ShowType, which sets the unit type
 * that the rest of the card reads. After that OnUpdate keeps availability, price and queue
 * current, and OnClick repeats the checks at the moment of the tap.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>The card of a unit type that can be bought.</summary>
public abstract class GUIBattleUnitCard : GUIBattleTipsButton
{
    private const int OneAtATimeText = 19145;
    private const float UnavailableAlpha = 0.2f;

    [FromTemplate] private UILabel m_labelName = null!;
    [FromTemplate] private UILabel m_labelCost = null!;
    [FromTemplate] private UILabel m_labelCP = null!;
    [FromTemplate] private UISprite m_icoUnit = null!;
    [FromTemplate] private Color m_normalLabelColor = Color.White;
    [FromTemplate] private Color m_lackResourcesLabelColor = Color.Red;
    [FromTemplate] private SceneObject m_normalClickWidget = null!;
    [FromTemplate] private SceneObject m_redClickWidget = null!;
    [FromTemplate] private TweenPlayer m_playTween = null!;
    [FromTemplate] private GUIBattleTutorialWidget m_tutorialWidget = null!;

    protected UnitType m_unitType = null!;

    public override void ShowHint() => Hud.Screen.UnitTipsWindow.Show(m_unitType);

    /// <summary>
    /// Fills in what depends on the type alone. Subclasses call it before ShowPrice or Buy, which
    /// read m_unitType.
    /// </summary>
    protected void ShowType(UnitType type)
    {
        m_unitType = type;
        m_labelName.Text = Texts.Get(type.Name);
        m_labelCost.Text = ConvertUtils.IntToStr(type.Price);
        // Covers the whole batch that one purchase creates: a type with Create_count 3 and Cp 2
        // shows 6.
        m_labelCP.Text = ConvertUtils.IntToStr(Training.ControlPoints(type));
        m_tutorialWidget.NameAfter(EntityUtils.NormalizePrototypeId(type.Id));
        Training.ShowIcon(m_icoUnit, type);
    }

    /// <summary>
    /// The colour of the cost tells only whether gold is short, while the click effect also takes
    /// in availability. An affordable unit that is unavailable therefore has a normal price and the
    /// red effect.
    /// </summary>
    protected void ShowPrice(bool isAvailable)
    {
        bool isShort = Training.IsGoldShort(m_unitType);
        m_labelCost.Color = isShort ? m_lackResourcesLabelColor : m_normalLabelColor;
        m_playTween.Target = isAvailable && !isShort ? m_normalClickWidget : m_redClickWidget;
    }

    protected void Dim(bool isDimmed) => m_icoUnit.Alpha = isDimmed ? UnavailableAlpha : 1;

    /// <summary>A silo trains no second weapon before it has launched the first.</summary>
    protected static void RefuseSecondWeapon()
    {
        Hud.ShowHint(Texts.Get(OneAtATimeText));
        Hud.Deny();
    }

    protected void Buy(ClientBuilding building)
    {
        AICommandHelper.SendBuildingBuyUnit(building, m_unitType);
        AudioHelper.PlaySound(GUIPlaySoundItem.ItemButtonTapActive);
    }
}

/// <summary>Buys a unit in the selected building.</summary>
public class GUIBattleBuildingOrderButton : GUIBattleUnitCard
{
    private const int LevelText = 400;

    [FromTemplate] private UILabel m_labelLevel = null!;
    [FromTemplate] private SceneObject[] m_normalWidgets = [];

    private ClientBuilding m_building = null!;
    /// <summary>
    /// On the same scale as UpgradeLevel. Starting at -1 makes the first Initiate with level 0
    /// count as a change, so the label gets written.
    /// </summary>
    private int m_availableOnLevel = -1;

    private bool IsLevelReached => m_building.UpgradeLevel >= m_availableOnLevel;

    public void Initiate(ClientBuilding building, UnitType unitType, int availableOnLevel)
    {
        m_building = building;
        // The label shows the level one higher, so 2 reads as 3. Adding 1L makes the sum a long,
        // which can't overflow even at int.MaxValue.
        if (Hud.Changed(ref m_availableOnLevel, availableOnLevel))
            m_labelLevel.Text = $"{Texts.Get(LevelText)} {availableOnLevel + 1L}";
        ShowType(unitType);
        OnUpdate();
    }

    /// <summary>
    /// Obstacles are tested in a fixed order, level, then disabled training, then gold, and the
    /// player hears only of the first. Missing control points are no obstacle here: the order is
    /// sent and a message follows.
    /// </summary>
    public void OnClick()
    {
        if (!IsLevelReached)
        {
            ClientBuildingHelper.ShowBuildingRequired(m_building.Prototype, m_availableOnLevel);
            Hud.GUI2D.BuildingPanelMenuUpdater.HighLightUpgrade();
            Hud.Deny();
        }
        else if (m_building.IsUnitTrainingDisabled)
        {
            // Disabled training is expected only in a silo. For another type the error is logged,
            // and the tap is refused all the same.
            if (m_building.Prototype.Type != BuildingType.BU_TYPE_NUCLEAR_SILO)
                SCDebug.Error("This building is not super weapon.");
            RefuseSecondWeapon();
        }
        else if (Training.IsGoldShort(m_unitType))
        {
            Hud.Deny();
            BattleUIEventHelper.InsufficientResources();
        }
        else
        {
            Buy(m_building);
            if (Training.AreControlPointsShort(m_unitType))
                BattleUIEventHelper.YouNeedMoreCPToProduce(m_unitType.Name);
        }
    }

    protected override void OnUpdate()
    {
        bool isAvailable = IsLevelReached && !m_building.IsUnitTrainingDisabled;
        EmberUtils.SetActiveWidgets(m_normalWidgets, isAvailable);
        // Depends on the level alone, so a building whose training is disabled goes dim without
        // naming a level.
        m_labelLevel.SceneObject.SetActive(!IsLevelReached);
        Dim(!isAvailable);
        ShowPrice(isAvailable);
    }
}

/// <summary>Buys a unit in the own building that delivers it soonest.</summary>
public class GUIBattleBuildingOrderSpawnButton : GUIBattleUnitCard
{
    private const int MillisecondsBetweenPurchases = 100;
    private const string BeginnersRankConfig = "61";

    [FromTemplate] private UIProgressBar m_sliderProgress = null!;
    [FromTemplate] private SceneObject m_fillDisableMask = null!;
    [FromTemplate] private GUIBattleActionSpawnDelete m_spawnDeleteBtn = null!;
    [FromTemplate] private UILabel m_labelTrainCount = null!;
    [FromTemplate] private UILabel guidTipsLabel = null!;

    /// <summary>
    /// Holds ids, not references, since a building can die while the card is up. OnUpdate looks
    /// each one up again and skips those that are gone or dead.
    /// </summary>
    private readonly List<int> m_buildings = [];
    /// <summary>
    /// Half of MinValue, so that subtracting it from the clock gives a huge positive gap. With
    /// MinValue itself the difference would overflow to a negative number and block the first
    /// purchase.
    /// </summary>
    private long m_lastClickTime = long.MinValue / 2;

    /// <param name="buildings">None when no building can train the type yet.</param>
    public void Initiate(List<ClientBuilding>? buildings, UnitType unitType)
    {
        m_buildings.Clear();
        m_buildings.AddRange(buildings?.Select(building => building.Id) ?? []);
        ShowType(unitType);
        m_fillDisableMask.SetActive(buildings == null);
        m_spawnDeleteBtn.Init(unitType);
        // If the config entry is missing or isn't a number, TryParse returns false and the player
        // doesn't count as a beginner.
        bool isBeginner = int.TryParse(ConfigManager.GetGlobalConfigByID(BeginnersRankConfig)?.param, out int rank) && ClientContext.RankId < rank;
        guidTipsLabel.Text = isBeginner ? Texts.Expand(unitType.Guide_tips) : "";
        OnUpdate();
    }

    /// <summary>
    /// Without a known building the tap leads to one that trains the type, whatever the player can
    /// afford. Otherwise gold and control points must both suffice, and if both are short, both
    /// messages appear. Unlike the card of a selected building, this one buys nothing when control
    /// points are short.
    /// </summary>
    public void OnClick()
    {
        bool isGoldShort = Training.IsGoldShort(m_unitType), arePointsShort = Training.AreControlPointsShort(m_unitType);
        if (m_buildings.Count == 0)
            LeadToTrainer();
        else if (!isGoldShort && !arePointsShort)
            BuyWhereSoonest();
        else
        {
            if (isGoldShort)
                BattleUIEventHelper.InsufficientResources();
            if (arePointsShort)
                BattleUIEventHelper.YouNeedMoreCPToProduce(m_unitType.Name);
            Hud.Deny();
        }
    }

    protected override void OnUpdate()
    {
        int queued = 0;
        float progress = 0;
        // Stays true only if training is disabled in each living building of the list, so a single
        // free one keeps the icon bright. With an empty list it is false from the start.
        bool isDimmed = m_buildings.Count > 0;
        foreach (int id in m_buildings)
            if (ClientBattleContext.Buildings.GetValueOrNull(id) is { IsDead: false } building)
            {
                isDimmed &= building.IsUnitTrainingDisabled;
                queued += Training.CountQueued(building, m_unitType);
                // Several buildings may train the type at once, and the bar follows the one that
                // is furthest on.
                if (building.TrainedUnit == m_unitType)
                    progress = MathF.Max(progress, building.UnitTrainingProgress);
            }
        Dim(isDimmed);
        ShowPrice(m_buildings.Count > 0 && !isDimmed);
        m_spawnDeleteBtn.SceneObject.SetActive(queued > 0);
        m_labelTrainCount.SceneObject.SetActive(queued > 0);
        m_labelTrainCount.Text = ConvertUtils.IntToStr(queued);
        m_sliderProgress.Value = progress;
    }

    private void LeadToTrainer()
    {
        Hud.Play(AudioFile.BattleGUI.ItemActionDenied);
        if (Hud.Screen.UISwitcher.ButtonBuild)
            ClientBuildingHelper.SwitchToBuildingByUnitType(m_unitType);
        else
            BattleUIEventHelper.CannotBuild();
    }

    private void BuyWhereSoonest()
    {
        // Drops a tap that comes too soon after a purchase: after one at 1000, a tap at 1099 is
        // ignored and one at 1100 counts. Refused taps don't extend the pause, as the time is
        // stored only when something is bought.
        long now = Utils.GetMilliTicks();
        if (now - m_lastClickTime < MillisecondsBetweenPurchases)
            return;
        // Chosen afresh at each tap from the own side's buildings, not from m_buildings. Null
        // means that none of those able to train the type can take an order now.
        ClientBuilding? building = Training.GetMinTrainingLeftTimeBuilding(m_unitType);
        if (building == null)
        {
            RefuseSecondWeapon();
            return;
        }
        // The choice may be a building that wasn't in the list given to Initiate. If it weren't
        // added, its queue would be missing from the count and the progress bar.
        if (!m_buildings.Contains(building.Id))
            m_buildings.Add(building.Id);
        m_lastClickTime = now;
        Buy(building);
    }
}
