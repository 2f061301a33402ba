/*
 * Fills the sections of a tip with the texts, numbers and icons of a unit, building or weapon
 * type. Each section is a component whose labels and sprites are bound from the template, and a
 * public update method writes the given data into them. Units and buildings share the basic and
 * the attribute section: a private Show writes the common rows and switches between the unit's row
 * and the building's, and the public method adds the label of its own kind. The production, offer
 * and tag sections also set their own object active.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

public class GUIBasicInfoItem : SceneComponent
{
    [FromTemplate(Name = "title")] private UILabel m_name = null!;
    [FromTemplate] private UILabel ResourceCost = null!, PointCost = null!, TimeCost = null!, ElectricCost = null!, Tips = null!;
    /// <summary>
    /// After an update exactly one of the two is on, Point for a unit and Electric for a building.
    /// </summary>
    [FromTemplate] private SceneObject Point = null!, Electric = null!;

    public void UpdateBasicInfo(UnitType type)
    {
        // The quotient goes into an int, so a part of a second is cut off: if a second had 20
        // ticks, 50 ticks would show as 2.
        Show(type.Name, type.Explain_In, type.Price, type.TimeTrain / LogicThread.LogicTicksPerSecond, true);
        PointCost.Text = ConvertUtils.IntToStr(Training.ControlPoints(type));
    }

    public void UpdateBasicInfo(BuildingType type)
    {
        BuildingLevelType level = type.Levels[0];
        Show(type.Name, type.Explain_In, level.Price, GUIUtils.ConvertTicksToSeconds(level.TimeConstr), false);
        // Energy above zero is what the building draws. A producer has a value below zero, which
        // GUIOfferItem shows with the sign turned, so here it counts as no cost: -50 gives 0.
        ElectricCost.Text = ConvertUtils.IntToStr(Math.Max((int)level.Energy, 0));
    }

    private void Show(int nameText, int explanationText, int price, int seconds, bool isUnit)
    {
        m_name.Text = Texts.Get(nameText);
        Tips.Text = Texts.OrNothing(explanationText);
        ResourceCost.Text = ConvertUtils.IntToStr(price);
        TimeCost.Text = FixedTexts.Format(Measures.Seconds, seconds);
        Point.SetActive(isUnit);
        Electric.SetActive(!isUnit);
    }
}

public class GUIWeaponItem : SceneComponent
{
    /// <summary>What a weapon can aim at, in the order of the icons: bombers, fighters, helicopters, ground, ships, submarines.</summary>
    private static readonly int[] AimingBits = [16, 8, 2, 1, 4, 32];

    [FromTemplate(Name = "title")] private UILabel m_name = null!;
    [FromTemplate] private UILabel DamageI = null!, DamageII = null!, DamageIII = null!, AttackRadius = null!, AttackSpeed = null!, ExplodeRadius = null!;
    /// <summary>
    /// Needs a sprite for each entry of AimingBits, in the same order, as the loop below uses one
    /// index for both.
    /// </summary>
    [FromTemplate] private UISprite[] m_targets = [];

    public void UpdateWeaponItem(WeaponType weapon)
    {
        m_name.Text = Texts.OrNothing(weapon.Name);
        (DamageI.Text, DamageII.Text, DamageIII.Text) = ($"{weapon.DamageLight}", $"{weapon.DamageMedium}", $"{weapon.DamageHeavy}");
        AttackRadius.Text = FixedTexts.Format(Measures.Cells, BattleMap3DUtils.LogicSizeToWorldSize(weapon.DistanceShow));
        AttackSpeed.Text = FixedTexts.Format(Measures.ShotsPerMinute, GUIMainUpgradeHelperFunctions.WeaponShotsPerMin(weapon));
        ExplodeRadius.Text = FixedTexts.Format(Measures.CellsExactly, BattleMap3DUtils.LogicSizeToWorldSize(weapon.ExplosionRadius));
        // An icon name starts with b when its bit is set and with a when not. Aiming 18 is 16 + 2,
        // so the first and third icons get b_company_ic01 and b_company_ic03, and the second gets
        // a_company_ic02.
        for (int i = 0; i < AimingBits.Length; i++)
            m_targets[i].SpriteName = $"{((weapon.Aiming & AimingBits[i]) != 0 ? 'b' : 'a')}_company_ic0{i + 1}";
    }
}

public class GUIAttributeItem : SceneComponent
{
    private const int HeavyArmor = 2;
    [FromTemplate] private UILabel HPLabel = null!, ArmorLabel = null!, SpeedLabel = null!, SightLabel = null!, SizeLabel = null!;
    [FromTemplate] private UISprite ArmorIcon = null!;
    [FromTemplate] private SceneObject Speed = null!, Size = null!;

    /// <summary>A unit with a second state shows armour and sight of both.</summary>
    public void UpdateUnitAttributes(UnitType type)
    {
        // Yields one or two states. The first must exist, as the armour icon and the speed come
        // from it alone.
        UnitStateType[] states = [.. type.States.Take(2)];
        // One state gives a text such as "3", two give "3/5", which is why Show takes armour and
        // sight as strings.
        string armor = string.Join('/', states.Select(state => state.Armor)), sight = string.Join('/', states.Select(state => state.Sight));
        Show(type.Life, armor, states[0].ArmorType, sight, true);
        SpeedLabel.Text = FixedTexts.Format(Measures.CellsPerMinute, GUIMainUpgradeHelperFunctions.UnitSpeedToCellsPerMin(states[0]));
    }

    public void UpdateBuildingAttributes(BuildingType type)
    {
        BuildingLevelType level = type.Levels[0];
        Show(level.Life, $"{level.Armor}", level.ArmorType, $"{level.Sight}", false);
        SizeLabel.Text = FixedTexts.Format(Measures.Area, type.W, type.H);
    }

    private void Show(int life, string armor, int armorType, string sight, bool isUnit)
    {
        HPLabel.Text = ConvertUtils.IntToStr(life);
        ArmorLabel.Text = armor;
        // Armour types count from 0 and icons from 1: type 0 takes ico_armor_1 and type 2 takes
        // ico_armor_3. Other types have no icon to name.
        ArmorIcon.SpriteName = armorType is >= 0 and <= HeavyArmor ? $"ico_armor_{armorType + 1}" : "";
        SightLabel.Text = FixedTexts.Format(Measures.Cells, sight);
        Speed.SetActive(isUnit);
        Size.SetActive(!isUnit);
    }
}

/// <summary>The units that a factory makes at its highest level.</summary>
public class GUIProductionItem : SceneComponent
{
    /// <summary>
    /// The number of icons is the limit: units beyond the last one are left out.
    /// </summary>
    [FromTemplate] private UISprite[] m_icons = [];

    public void UpdateProduction(BuildingType type)
    {
        SceneObject.SetActive(true);
        for (int i = 0; i < m_icons.Length; i++)
        {
            // Null when the level has no barracks or its list is too short for i, and then the
            // icon is hidden. With three units and five icons the last two go off.
            UnitType? unit = type.Levels[^1].Barracks?.ElementAtOrDefault(i);
            m_icons[i].SceneObject.SetActive(unit != null);
            if (unit != null)
                Hud.ShowModel(m_icons[i], unit.ModelName);
        }
    }
}

/// <summary>What one more building of the type would give the own side.</summary>
public class GUIOfferItem : SceneComponent
{
    [FromTemplate] private UIGrid Adapter = null!;
    [FromTemplate] private UILabel PointLabel = null!, EnergyLabel = null!, MoneyLabel = null!, RangeLabel = null!;

    public void UpdateOffer(BuildingType type)
    {
        BattleSide side = Hud.OwnSide.BattleSide;
        bool isHeadquarters = type.Type == BuildingType.BU_TYPE_HQ;
        SceneObject.SetActive(true);
        // Null hides a row, but 0 is shown. A further headquarters therefore keeps the row and
        // says that it adds no points, while other buildings have no such row.
        Show(PointLabel, "{0}", isHeadquarters ? Hud.OwnSide.Headquarters.Count == 0 ? side.HQUnitsBase : 0 : null);
        // Energy that is produced is stored below zero, hence the minus: -50 shows as 50.
        Show(EnergyLabel, "{0}", isHeadquarters || type.Type == BuildingType.BU_TYPE_POWER_STATION ? -type.Levels[0].Energy : null);
        Show(MoneyLabel, Measures.PerMinute, isHeadquarters ? side.IncomeHqBase
            : type.Type != BuildingType.BU_TYPE_SUPPLY_DEPOT ? null
            : GUIBattleListConstructionItem.IncomeOfNextDepot(side, ClientBuildingHelper.CalcBuildingsByLevelIncludeProcessed(type, 0)));
        // Takes the whole cells of the radius and then one off: a radius of 10 cells shows as 9.
        Show(RangeLabel, Measures.Cells, type.Type == BuildingType.BU_TYPE_CONSTR_YARD ? side.ConstrRadius / BattleMap3DUtils.CellSize - 1 : null);
        // Has to come last, because the calls above decide which rows the grid must place.
        Adapter.Reposition();
    }

    /// <summary>
    /// Switches the label's parent, so that whatever else stands in the row goes with it. The label
    /// must therefore have a parent.
    /// </summary>
    private static void Show(UILabel label, string format, int? value)
    {
        label.Transform.Parent!.SceneObject.SetActive(value != null);
        label.Text = FixedTexts.Format(format, value);
    }
}

public class GUITipsTagsItem : SceneComponent
{
    [FromTemplate] private UILabel TagsString = null!;

    /// <summary>
    /// An empty text hides the whole section, and a later text brings it back.
    /// </summary>
    public void UpdateTags(string text)
    {
        TagsString.Text = text;
        SceneObject.SetActive(text != "");
    }
}
