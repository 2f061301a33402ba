/*
 * Runs the mining panel: a row of type buttons, the total price, and the OK and Cancel buttons.
 * Reconstruct fills the row for the surfaces it is given and chooses a button, which writes its
 * type to Handlers.UnitMining.Prototype. That handler collects the mines tapped on the map, and
 * the OK button reads their cost and number from it in each update. A click on OK sends the order
 * and leaves the mode, while Cancel only leaves it.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.gui.mining;

/// <summary>The row of the mine types that the selected units can lay, with OK and Cancel behind them.</summary>
public class GUIBattleUnitMiningReconstructor : SceneComponent
{
    /// <summary>
    /// OK and Cancel stand in the same grid, so the plate needs room for them too.
    /// </summary>
    private const int ButtonCount = 2;

    [FromTemplate] private UIGrid m_grid = null!;
    [FromTemplate] private UIWidget m_plate = null!;
    [FromTemplate] private GUIBattleUnitMiningMineItem m_buttonMinePrefab = null!;

    /// <summary>
    /// Only grows. Buttons that a shorter row doesn't need are deactivated and wait for a longer
    /// one.
    /// </summary>
    private readonly List<GUIBattleUnitMiningMineItem> m_items = [];
    private ClientMineSurfaces m_mineSurfaces;
    private MineType? m_selectedMinePrototype;

    public void Reconstruct(ClientMineSurfaces surfaces)
    {
        // The field starts at 0, so a first call without any surface returns here and leaves the
        // row as it is.
        if (surfaces == m_mineSurfaces)
            return;
        m_mineSurfaces = surfaces;
        var types = OwnSide.MinePrototypes.Values.Where(type => surfaces.HasFlag(ClientMineHelper.GetMineSurfaces(type))).OrderBy(type => type.Id).ToList();
        Fill(types);
        m_selectedMinePrototype ??= types.FirstOrDefault();
        // An empty row is reported, and no button is chosen. Otherwise a remembered type that
        // isn't in the row gives an index of -1, which Math.Max turns into 0, the first button.
        if (types.Count == 0)
            SCDebug.Error("There is no mines");
        else
            m_items[Math.Max(0, types.IndexOf(m_selectedMinePrototype!))].Choose();
    }

    private void Fill(List<MineType> types)
    {
        while (m_items.Count < types.Count)
        {
            m_items.Add(LoomTools.AddChild(m_grid.SceneObject, m_buttonMinePrefab.SceneObject)!.GetComponent<GUIBattleUnitMiningMineItem>()!);
            // A new child would stand behind OK and Cancel; its index puts it right after the
            // earlier mine buttons.
            m_items[^1].Transform.SiblingIndex = m_items.Count - 1;
        }
        for (var i = 0; i < m_items.Count; i++)
        {
            m_items[i].SceneObject.SetActive(i < types.Count);
            if (i < types.Count)
                m_items[i].Initiate(types[i], $"{m_buttonMinePrefab.Name}_{types[i].Id}");
        }
        // Four types and the two buttons at a cell width of 60 make a plate of 360.
        m_plate.Width = (int)m_grid.CellWidth * (types.Count + ButtonCount);
        m_grid.Reposition();
    }
}

public class GUIBattleUnitMiningMineItem : SceneComponent
{
    /// <summary>Mine types are numbered 0, 2, 4 and 6 within their thousand, and their captions follow each other.</summary>
    private const int TextFirstCaption = 110400, CaptionCount = 4;

    [FromTemplate] private UIToggle m_toggle = null!;
    [FromTemplate] private UILabel m_labelCost = null!;
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private UILabel m_BtnLabel = null!;
    [FromTemplate] private GUIBattleTutorialWidget m_tutorialWidget = null!;
    [FromTemplate] private string m_tutorialWidgetName = "";

    public MineType MinePrototype { get; private set; } = null!;

    public void Initiate(MineType type, string name)
    {
        MinePrototype = type;
        SceneObject.Name = name;
        m_labelCost.Text = ConvertUtils.IntToStr(type.Price);
        m_icon.SpriteName = type.Icon;
        m_tutorialWidget.Names = [string.Format(m_tutorialWidgetName, EntityUtils.NormalizePrototypeId(type.Id))];
        // Id 3004 leaves 4, which halves to 2 and gives text 110402. A remainder of 8 or more
        // gives at least 4, past the last caption, and the label stays empty.
        var caption = type.Id % 1000 / 2;
        m_BtnLabel.Text = caption < CaptionCount ? Texts.Get(TextFirstCaption + caption) : "";
    }

    public void Choose()
    {
        m_toggle.Value = true;
        // Called directly, so that the type reaches the handler even if the toggle was already on.
        OnToggle();
    }

    private void OnToggle()
    {
        // Ignores the button that is being switched off. The null check is needed because
        // Prototype throws on null, and a button has no type before Initiate.
        if (m_toggle.Value && MinePrototype != null)
            Handlers.UnitMining.Prototype = MinePrototype;
    }
}

/// <summary>Shows what the planned mines cost, and orders them.</summary>
public class GUIBattleUnitMiningOk : SceneComponent
{
    [FromTemplate] private UILabel m_labelCost = null!;

    // Forward is the look of too little gold, and of nothing to order.
    [FromTemplate] private Tween m_labelPriceTween = null!;
    [FromTemplate] private Tween m_tweenOk = null!;

    /// <summary>
    /// What the labels and tweens show now. Null equals no state, so the first update after
    /// enabling always refreshes them.
    /// </summary>
    private (int Cost, bool IsLackResources, bool IsAvailable)? m_shown;

    protected override void OnEnabled() => m_shown = null;

    protected override void OnUpdate()
    {
        var cost = Handlers.UnitMining.CalculateCost();
        var now = (Cost: cost, IsLackResources: OwnSide.Gold < cost, IsAvailable: Handlers.UnitMining.MinesCount > 0);
        // Without this the tweens would be told to play again in every update.
        if (now == m_shown)
            return;
        m_shown = now;
        m_labelCost.Text = ConvertUtils.IntToStr(cost);
        m_labelPriceTween.Play(now.IsLackResources);
        m_tweenOk.Play(!now.IsAvailable);
    }

    private void OnClick()
    {
        // Compares the gold with the sum of all plans, as a tap on the map compared it with one
        // price only. A refusal keeps the mode and the plans.
        if (OwnSide.Gold < Handlers.UnitMining.CalculateCost())
        {
            Deny();
            BattleUIEventHelper.InsufficientResources();
            return;
        }
        if (Handlers.UnitMining.MinesCount == 0)
            return;
        // Copied into an array before LeaveMode, because the handler empties its list when it
        // stops.
        var mines = Handlers.UnitMining.Mines.Select(mine => new MineSetItem { MineId = mine.Prototype.Id, CellX = mine.CellX, CellY = mine.CellY }).ToArray();
        AICommandHelper.SendUnitsMining(Layouts.UnitMining.ObservableUnits, mines);
        Voices.TryPlayDeployingMinesVoiceToSelectedUnits();
        LeaveMode();
    }
}

public class GUIBattleUnitMiningCancel : SceneComponent
{
    [FromTemplate] private UILabel m_btnLabel = null!;

    protected override void OnCreated() => m_btnLabel.Text = Texts.Get(GUIBattle2D.CancelText);

    private void OnClick() => LeaveMode();
}
