using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>The buttons that float above a building's ghost or, where the screen's upper rows leave no room, below it.</summary>
public class GUIBattlePanelBuildingSetReconstructor : SceneComponent
{
    private const int PixelsAboveGhost = 60, PixelsBelowGhost = 40;

    [FromTemplate] private UIGrid m_grid = null!;

    /// <summary>What the buttons keep from the screen's edges, in units of the interface.</summary>
    [FromTemplate] private Vector2 m_margin;

    /// <summary>What their middle keeps from the minimap's corner, in the same units.</summary>
    [FromTemplate] private Vector2 m_minimapMargin;

    [field: FromTemplate] public GUIBattleActionBuildingRotateLeftClick ButtonRotateLeft { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleActionBuildingSetOk ButtonOk { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleActionBuildingSetCancel ButtonCancel { get; private set; } = null!;

    public void Reconstruct(Transform ghost)
    {
        var settings = ghost.GetComponent<BuildingPrefabSettings>();
        ButtonRotateLeft.SceneObject.SetActive(settings != null && !settings.DisableRotation);
        m_grid.Reposition();
    }

    public void ShowAllowed(bool isAllowed) => ButtonOk.GetComponent<UIButton>()!.IsGreyed = !isAllowed;

    /// <summary>They stay on the screen wherever the ghost is: there is no other way out of the placement.</summary>
    public void SetBuildingSetUiPos(Vector2 top, Vector2 bottom)
    {
        var unit = 1 / UIRoot.Main!.PixelSizeAdjustment;
        var margin = m_margin * unit;
        var highest = new Vector2(Display.Width - margin.X, Display.Height - margin.Y - GUI2D.TopPanelTable.Height * unit);
        var point = top + new Vector2(0, PixelsAboveGhost);
        if (point.Y > highest.Y)
            point = bottom - new Vector2(0, PixelsBelowGhost);
        point = KeepOffMinimap(Vector2.Min(Vector2.Max(point, margin), highest), Screen.MinimapRenderer.Corner + m_minimapMargin * unit);
        Transform.Position = Screen.GUI2DCamera.ScreenToWorld(new Vector3(point, 0)) with { Z = Transform.Position.Z };
    }

    /// <summary>By the shorter way, to the side or up.</summary>
    private static Vector2 KeepOffMinimap(Vector2 point, Vector2 corner)
    {
        var way = corner - point;
        if (way.X <= 0 || way.Y <= 0)
            return point;
        return way.X < way.Y ? point with { X = corner.X } : point with { Y = corner.Y };
    }
}

public class GUIBattleActionBuildingRotateLeftClick : SceneComponent
{
    private void OnClick() => Handlers.BuildingSet.ButtonRotateLeftClick();
}

public class GUIBattleActionBuildingRotateRightClick : SceneComponent
{
    private void OnClick() => Handlers.BuildingSet.ButtonRotateRightClick();
}

public class GUIBattleActionBuildingSetOk : SceneComponent
{
    private void OnClick() => Handlers.BuildingSet.ButtonOkClick();
}

public class GUIBattleActionBuildingSetCancel : SceneComponent
{
    private void OnClick() => Handlers.BuildingSet.ButtonCancelClick();
}
