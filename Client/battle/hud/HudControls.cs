/*
 * Lets a layout state its standing controls as one set of bits, and turns such a set into scene
 * objects. Widgets pairs each flag with its object and with the mission's switch for it, then
 * keeps the pairs whose flag is in the set. It only reports whether a control is allowed; showing
 * or hiding is left to the caller.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>The standing controls of the interface, each of which a mission can switch off.</summary>
[Flags]
public enum HudControls
{
    None = 0,
    Groups = 1 << 0,
    Boost = 1 << 1,
    SuperWeapon = 1 << 2,
    Chat = 1 << 3,
    Build = 1 << 4,
    Spawn = 1 << 5,
    Upgrade = 1 << 6,
    SelectAll = 1 << 7,
    SelectRectangle = 1 << 8,
    SelectPolygon = 1 << 9,
    AddingMode = 1 << 10,
    Deselect = 1 << 11,
    QuickSelection = 1 << 12,

    /// <summary>What stays at hand in nearly every mode.</summary>
    Powers = Boost | SuperWeapon,

    /// <summary>What is there whenever no mode is running.</summary>
    Everyday = Groups | Powers | Chat | Build | Spawn | Upgrade | SelectAll | SelectRectangle | SelectPolygon,

    /// <summary>
    /// Everyday fills bits 0 to 9 (1023) and the three others bits 10 to 12, which makes 8191.
    /// GUIBattleLayoutDefault.Initiate hides the widgets of this set, so a new flag must be added
    /// here to be hidden at the start.
    /// </summary>
    All = Everyday | AddingMode | Deselect | QuickSelection,
}

/// <summary>
/// A new control needs both a flag and a row in the table below; without the row it is skipped
/// silently.
/// </summary>
internal static class HudControlsExtensions
{
    /// <summary>The object of each control, and whether it may be shown.</summary>
    public static IEnumerable<(SceneObject Widget, bool IsAllowed)> Widgets(this HudControls controls, BattleUISwitcher switches)
    {
        (HudControls Control, SceneObject Widget, bool IsAllowed)[] all =
        [
            (HudControls.Groups, GUI2D.PanelGroups, switches.PanelGroups),
            (HudControls.Boost, GUI2D.ButtonCurrentBoost.SceneObject, switches.ButtonBoost),
            (HudControls.SuperWeapon, GUI2D.ButtonSuperWeapon.SceneObject, switches.ButtonSuperWeapon),
            (HudControls.Chat, GUI2D.ChatButton.SceneObject, switches.ButtonChat),
            (HudControls.Build, GUI2D.ButtonBuild, switches.ButtonBuild),
            (HudControls.Spawn, GUI2D.ButtonSpawn, switches.ButtonSpawn && ClientMainContext.FastSpawnFlag),
            (HudControls.Upgrade, GUI2D.ButtonUpgrade, switches.ButtonBuildingUpgrade),
            (HudControls.SelectAll, GUI2D.ButtonSelectionAll, switches.ButtonSelectionAll),
            (HudControls.SelectRectangle, GUI2D.ButtonSelectionRectangle, switches.ButtonSelectionRectangle),
            (HudControls.SelectPolygon, GUI2D.ButtonSelectionPolygon, switches.ButtonSelectionPolygon),
            (HudControls.AddingMode, GUI2D.AddingSelectionModeController.SceneObject, switches.ButtonSelectionAdd),
            (HudControls.Deselect, GUI2D.PanelDeselection, switches.ButtonDeselect),
            (HudControls.QuickSelection, GUI2D.QuickSelectionUnitsReconstructor.SceneObject, switches.PanelQuickSelectionUnits),
        ];
        // The table and its switches are read at the call, the filter runs when the result is
        // enumerated. Powers is 2 | 4 = 6, so it yields the boost and the super weapon, in the
        // order of the table.
        return all.Where(entry => controls.HasFlag(entry.Control)).Select(entry => (entry.Widget, entry.IsAllowed));
    }
}
