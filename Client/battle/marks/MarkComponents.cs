/*
 * Colours, places and turns the marks that missions put on units, buildings and ground. Each
 * concrete mark has its own Initiate, which sets what is special to it and ends in the shared one;
 * that tints the widgets and runs a first update at once. From then on each late update keeps a
 * mark with an entity in step with it, while a mark without one stays as it was laid out.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

/// <summary>A mark in one of a mission's colours. One that belongs to an entity shows only while the player sees that.</summary>
public abstract class AbstractRecoloredMark : SceneComponent
{
    [FromTemplate] private UIWidget[] m_recoloredWidgets = [];
    [FromTemplate] private SceneObject[] m_renderableObjects = [];

    private IEntityFogVisable? m_entity;
    /// <summary>
    /// What m_renderableObjects were last set to. It starts as true, so the code takes them to be
    /// active in the template.
    /// </summary>
    private bool m_isVisibled = true;

    protected void Initiate(IEntityFogVisable? entity, Color color)
    {
        m_entity = entity;
        EmberUtils.RecoloredWidgets(m_recoloredWidgets, color);
        // Run at once, so that the mark is placed, and hidden if need be, before its first own
        // late update. Whatever Follow reads must therefore be set before this call.
        OnLateUpdate();
    }

    protected virtual void Follow(Transform entity)
    {
    }

    protected override void OnLateUpdate()
    {
        if (IsMissing(m_entity))
            return;
        // Switches the objects only when sight changes: true against an unseen entity flips to
        // false. Follow runs while hidden too, so the mark reappears in the right place.
        if (m_isVisibled != m_entity!.IsVisibleForUser)
            EmberUtils.SetActiveWidgets(m_renderableObjects, m_isVisibled = !m_isVisibled);
        Follow(m_entity.TransformCache);
    }

    protected override void OnDisabled() => m_entity = null;
}

public sealed class MarkUnitRecolored : AbstractRecoloredMark
{
    private bool m_isBillboard;

    public void Initiate(ClientUnit unit, bool isBillboard, Color color)
    {
        m_isBillboard = isBillboard;
        Initiate(unit, color);
    }

    protected override void Follow(Transform entity)
    {
        Transform.Position = entity.Position;
        if (m_isBillboard)
            GroundActions.FaceCamera(Transform);
    }
}

public sealed class MarkBuildingRecolored : AbstractRecoloredMark
{
    /// <summary>
    /// The base. is needed: a plain call would pick this same overload, the closer match for a
    /// ClientBuilding, and recurse without end.
    /// </summary>
    public void Initiate(ClientBuilding building, Color color) => base.Initiate(building, color);

    protected override void Follow(Transform entity) => GroundActions.FaceCamera(Transform);
}

public sealed class MarkGroundRecolored : AbstractRecoloredMark
{
    [FromTemplate(Optional = true)] private Transform? m_anchor;

    public void Initiate(int angle, Color color)
    {
        if (m_anchor != null)
            m_anchor.LocalEulerAngles = new(0, 0, angle);
        Initiate(null, color);
    }
}

/// <summary>A rectangle of cells.</summary>
public abstract class AbstractGroundAreaMark : AbstractRecoloredMark
{
    [FromTemplate] private UISprite m_area = null!;

    protected void Cover(Point2i cell, Point2i size, Vector2 shownSize)
    {
        // The middle comes from the real size, not the shown one: cell (4, 6) with size 3 by 2
        // gives (5.5, 7).
        Transform.LocalPosition = BattleMap3DUtils.GetPointOnSurfaceFast(cell.x + size.x / 2f, cell.y + size.y / 2f);
        (m_area.Width, m_area.Height) = (GroundActions.ToUnits(shownSize.X), GroundActions.ToUnits(shownSize.Y));
    }

    /// <summary>The place at the edge of a rectangle of that many cells around the middle.</summary>
    protected static Vector3 ToEdge(Vector2 direction, Vector2 cells) => new(direction * cells * GroundActions.UnitsPerCell / 2, 0);
}

/// <summary>The arrow stands in the area's last cell and points out of it; reversed it stands before it and points in.</summary>
public sealed class MarkGroundAreaWithArrow : AbstractGroundAreaMark
{
    [FromTemplate] private Transform m_arrow = null!;

    public void Initiate(Point2i cell, Point2i size, int angle, Color color, bool isReversed)
    {
        Cover(cell, size, new(size.x, size.y));
        var direction = angle switch { 0 => -Vector2.UnitY, 90 => Vector2.UnitX, 180 => Vector2.UnitY, 270 => -Vector2.UnitX, _ => Vector2.Zero };
        m_arrow.LocalEulerAngles = new(0, 0, isReversed ? angle - 180 : angle);
        // For a width of 4 at 90 degrees the arrow is (4 - 1) / 2 = 1.5 cells right of the middle,
        // in the last cell; reversed it is 2.5, one cell outside.
        m_arrow.LocalPosition = ToEdge(direction, new Vector2(size.x, size.y) + new Vector2(isReversed ? 1 : -1));
        Initiate(null, color);
    }
}

public sealed class MarkGroundAreaWithCornerArrows : AbstractGroundAreaMark
{
    [FromTemplate] private Transform m_arrow0 = null!, m_arrow1 = null!, m_arrow2 = null!, m_arrow3 = null!;

    public void Initiate(ClientBuilding? building, Point2i cell, Point2i size, Vector2 inflateSize, Color color)
    {
        var shown = new Vector2(size.x, size.y) + inflateSize / 2;
        Cover(cell, size, shown);
        // With size 3 and inflation 1 the shown side is 3.5, so each arrow is (3.5 - 1) / 2 = 1.25
        // cells from the middle on both axes.
        m_arrow0.LocalPosition = ToEdge(new(1, -1), shown - Vector2.One);
        m_arrow1.LocalPosition = ToEdge(new(-1, -1), shown - Vector2.One);
        m_arrow2.LocalPosition = -m_arrow0.LocalPosition;
        m_arrow3.LocalPosition = -m_arrow1.LocalPosition;
        Initiate(building, color);
    }
}
