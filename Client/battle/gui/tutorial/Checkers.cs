/*
 * Answers whether the battle is in a state that a tutorial item asks for. Each checker takes its
 * parameters when it is made, and Check compares them with the live selection, gesture handler,
 * camera or window. None keeps a result, so the answer may change from one call to the next.
 * GUIBattleTutorialController.RecordChecker attaches a checker to the item being recorded.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.tutorial;

public enum TutorialCheckerMinedAreaFilling { FullyMined, FullyClean }

/// <summary>Says whether the player is in the situation that an item is meant for. It only reads.</summary>
public abstract class GUIBattleTutorialQuestItemChecker
{
    public abstract bool Check();

    /// <summary>The gesture handler, if it is the one in charge.</summary>
    protected static T? Active<T>() where T : class => ClientBattleContext.ActiveGestureManager.ActiveGestureHandler as T;
}

public sealed class GUIBattleTutorialQuestItemCheckerBuildingSelection(HashSet<int>? buildingIds) : GUIBattleTutorialQuestItemChecker
{
    /// <summary>
    /// No ids means no demand, so null or an empty set passes with any selection. SelectedBuilding
    /// is read only once the selection is known to be a building.
    /// </summary>
    public override bool Check() =>
        buildingIds is not { Count: > 0 }
        || (Hud.Selection.SelectionType == UnitSelectionType.Building && buildingIds.Contains(Hud.Selection.SelectedBuilding!.Id));
}

public sealed class GUIBattleTutorialQuestItemCheckerBuildingSetToPosition(Recti rect) : GUIBattleTutorialQuestItemChecker
{
    public override bool Check() => Active<GHBuildingSet>().IsAlive(out var placing) && rect.Contains(placing.LocatedRect);
}

public sealed class GUIBattleTutorialQuestItemCheckerCameraOutsideRect(Recti rect) : GUIBattleTutorialQuestItemChecker
{
    public override bool Check()
    {
        Point2i cell = BattleMap3DUtils.CellUnderPoint(Hud.Screen.BattlefieldCamera.Position);
        return !rect.Contains(cell.x, cell.y);
    }
}

public sealed class GUIBattleTutorialQuestItemCheckerMinedArea(Recti rect, TutorialCheckerMinedAreaFilling filling) : GUIBattleTutorialQuestItemChecker
{
    /// <summary>
    /// Counts mined cells, not mines: a 3 by 2 area is full with 6 different cells, and two mines
    /// on one cell count once. Even a clean area passes only while the mining handler is in charge.
    /// </summary>
    public override bool Check() => Active<GHUnitMining>().IsAlive(out var mining)
        && mining.Mines.Where(mine => rect.Contains(mine.CellX, mine.CellY)).DistinctBy(mine => (mine.CellX, mine.CellY)).Count()
            == (filling == TutorialCheckerMinedAreaFilling.FullyMined ? rect.Width * rect.Height : 0);
}

public sealed class GUIBattleTutorialQuestItemCheckerObjectivesWindow(bool active) : GUIBattleTutorialQuestItemChecker
{
    public override bool Check() => Hud.GUI2D.ObjectivesPanel.IsOnScreen == active;
}

public sealed class GUIBattleTutorialQuestItemCheckerSelectedMine(int prototypeId) : GUIBattleTutorialQuestItemChecker
{
    /// <summary>
    /// Both ids are normalized before they are compared. Without a chosen prototype the answer is
    /// false.
    /// </summary>
    public override bool Check() =>
        Active<GHUnitMining>() is { Prototype: { } mine } && EntityUtils.NormalizePrototypeId(mine.Id) == EntityUtils.NormalizePrototypeId(prototypeId);
}

public sealed class GUIBattleTutorialQuestItemCheckerUnitsSelection(List<int> unitIds) : GUIBattleTutorialQuestItemChecker
{
    public override bool Check() => GUIBattleTutorialHelper.CheckUnitsSelection(unitIds);
}
