/*
 * Holds the switches for the parts of the battle's user interface, all of them on unless something
 * turns them off. The class only stores values: it has no logic that links one switch to another.
 * A new object starts with the values of the initializers, and the copying constructor replaces
 * them with those of its source.
 */
namespace com.stonecrow.vyr.entities.gai;

public partial class BattleUISwitcher : StoneCrowSerializable
{
    /// <summary>
    /// Needed beside the copying constructor, since declaring that one alone would leave the class
    /// without a constructor that takes no arguments.
    /// </summary>
    public BattleUISwitcher()
    {
    }

    /// <summary>
    /// Copies property by property, so a new switch has to be added here as well. If it is
    /// forgotten, nothing fails, but a copy of an object with the switch off has it on again. The
    /// source must not be null.
    /// </summary>
    public BattleUISwitcher(BattleUISwitcher source)
    {
        ButtonBoost = source.ButtonBoost;
        ButtonBuild = source.ButtonBuild;
        ButtonBuildingOrderUnit1 = source.ButtonBuildingOrderUnit1;
        ButtonBuildingOrderUnit2 = source.ButtonBuildingOrderUnit2;
        ButtonBuildingOrderUnit3 = source.ButtonBuildingOrderUnit3;
        ButtonBuildingRallypoint = source.ButtonBuildingRallypoint;
        ButtonBuildingRemove = source.ButtonBuildingRemove;
        ButtonBuildingRepair = source.ButtonBuildingRepair;
        ButtonBuildingUpgrade = source.ButtonBuildingUpgrade;
        ButtonChat = source.ButtonChat;
        ButtonDeselect = source.ButtonDeselect;
        ButtonObjectives = source.ButtonObjectives;
        ButtonSelectionAdd = source.ButtonSelectionAdd;
        ButtonSelectionAll = source.ButtonSelectionAll;
        ButtonSelectionPolygon = source.ButtonSelectionPolygon;
        ButtonSelectionRectangle = source.ButtonSelectionRectangle;
        ButtonSpawn = source.ButtonSpawn;
        ButtonSuperWeapon = source.ButtonSuperWeapon;
        MinmapCheckpointIcon = source.MinmapCheckpointIcon;
        PanelGroups = source.PanelGroups;
        PanelIndicators = source.PanelIndicators;
        PanelProgressBars = source.PanelProgressBars;
        PanelQuickSelectionUnits = source.PanelQuickSelectionUnits;
        PanelSettings = source.PanelSettings;
        UIEvents = source.UIEvents;
        UnitSpecButtons = source.UnitSpecButtons;
    }

    /// <summary>
    /// The initializers run before the body of either constructor, so the copied values win over
    /// these.
    /// </summary>
    public bool ButtonBoost { get; set; } = true;
    public bool ButtonBuild { get; set; } = true;
    public bool ButtonBuildingOrderUnit1 { get; set; } = true;
    public bool ButtonBuildingOrderUnit2 { get; set; } = true;
    public bool ButtonBuildingOrderUnit3 { get; set; } = true;
    public bool ButtonBuildingRallypoint { get; set; } = true;
    public bool ButtonBuildingRemove { get; set; } = true;
    public bool ButtonBuildingRepair { get; set; } = true;
    public bool ButtonBuildingUpgrade { get; set; } = true;
    public bool ButtonChat { get; set; } = true;
    public bool ButtonDeselect { get; set; } = true;
    public bool ButtonObjectives { get; set; } = true;
    public bool ButtonSelectionAdd { get; set; } = true;
    public bool ButtonSelectionAll { get; set; } = true;
    public bool ButtonSelectionPolygon { get; set; } = true;
    public bool ButtonSelectionRectangle { get; set; } = true;
    public bool ButtonSpawn { get; set; } = true;
    public bool ButtonSuperWeapon { get; set; } = true;
    public bool MinmapCheckpointIcon { get; set; } = true;
    public bool PanelGroups { get; set; } = true;
    public bool PanelIndicators { get; set; } = true;
    public bool PanelProgressBars { get; set; } = true;
    public bool PanelQuickSelectionUnits { get; set; } = true;
    public bool PanelSettings { get; set; } = true;
    /// <summary>
    /// This is the greatest short, with every bit but the sign set; unlike the switches above, it
    /// is a number and is copied whole.
    /// </summary>
    public short UIEvents { get; set; } = 32767;
    /// <summary>
    /// Likewise the greatest int.
    /// </summary>
    public int UnitSpecButtons { get; set; } = 2147483647;
}
