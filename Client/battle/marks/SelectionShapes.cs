/*
 * Draws the rectangle or polygon a player drags out and keeps its screen coordinates for the
 * selection. Giving it points shows the shape, except for a rectangle's start alone. After a
 * camera move RecalculatePoints must be called; it projects the stored ground points back to the
 * screen, while the finger's point stays as it is. The state goes from None to Showed and back
 * through Clear, and the rectangle passes through Hiding while its closing animation plays.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>A shape that the player drags out to select with. It is held on the ground, so that it stays there when the camera moves.</summary>
public abstract class AbstractSelectionShapeRenderer : SceneComponent
{
    protected enum State { None, Showed, Hiding }

    protected State ShapeState { get; set; }

    /// <summary>The camera has moved.</summary>
    public abstract void RecalculatePoints();

    /// <summary>The drag has ended.</summary>
    public abstract void Hide();

    public virtual void Clear()
    {
        ShapeState = State.None;
        // Ends a closing animation's pending Clear, so that it cannot wipe a shape begun
        // afterwards.
        StopAllRoutines();
        SetShown(false);
    }

    public void Show()
    {
        // Does nothing during Hiding either: a fading shape is not brought back and must reach
        // None first.
        if (ShapeState != State.None)
            return;
        ShapeState = State.Showed;
        SetShown(true);
    }

    /// <summary>A shape that is fading already may finish.</summary>
    public void Close()
    {
        if (ShapeState == State.Showed)
            Clear();
    }

    protected static Vector2 ToScreen(Vector3 world) => BattleMap3DUtils.WorldPointToScreenPoint(world).AsVector2();

    protected abstract void SetShown(bool isShown);
}

public sealed class BattleSelectionRectangleRenderer : AbstractSelectionShapeRenderer
{
    [FromTemplate] private UIWidget m_rectangleSprite = null!;
    [FromTemplate] private ClipPlayer m_rectangleAnimation = null!;
    [FromTemplate] private int m_borderPadding;

    private Color m_originalColor;
    private Vector2 m_startScreenPoint, m_endScreenPoint;
    /// <summary>
    /// The start is kept on the ground too, the end only on the screen, since the end follows the
    /// finger.
    /// </summary>
    private Vector3 m_startWorldPoint;

    /// <summary>
    /// Also the value UpdateRect compares with to skip work when nothing has changed. It stays
    /// readable during Hiding and is reset by Clear.
    /// </summary>
    public Recti SelectionScreenRect { get; private set; }

    public void SetStartPoint(Vector2 screenPoint)
    {
        (m_startScreenPoint, m_startWorldPoint) = (screenPoint, BattleMap3DUtils.PointOnSurfaceByScreenPoint(screenPoint));
        if (ShapeState == State.Showed)
            UpdateRect();
    }

    public void SetEndPoint(Vector2 screenPoint)
    {
        m_endScreenPoint = screenPoint;
        UpdateRect();
    }

    public override void RecalculatePoints()
    {
        m_startScreenPoint = ToScreen(m_startWorldPoint);
        UpdateRect();
    }

    public override void Hide()
    {
        if (ShapeState != State.Showed)
            return;
        ShapeState = State.Hiding;
        m_rectangleAnimation.Play();
        StartRoutine(GroundActions.AfterClips(m_rectangleAnimation, Clear));
    }

    public override void Clear()
    {
        base.Clear();
        (m_startScreenPoint, m_endScreenPoint, m_startWorldPoint, SelectionScreenRect) = (default, default, default, default);
    }

    protected override void OnCreated()
    {
        m_originalColor = m_rectangleSprite.Color;
        SetShown(false);
    }

    protected override void SetShown(bool isShown)
    {
        m_rectangleSprite.SceneObject.SetActive(isShown);
        if (isShown)
            m_rectangleSprite.Color = m_originalColor;
    }

    private static Recti Between(Vector2 a, Vector2 b) => Util3d.RectToRecti(Util3d.NormalizedRect(a, b));

    private Vector2 TransformPoint(Vector2 screenPoint) =>
        Transform.ToLocalPoint(ClientBattleContext.Screen.GUI2DCamera.ScreenToWorld(new(screenPoint, 0))).AsVector2();

    private void UpdateRect()
    {
        var screenRect = Between(m_startScreenPoint, m_endScreenPoint);
        if (screenRect == SelectionScreenRect)
            return;
        SelectionScreenRect = screenRect;
        // The sprite needs a rectangle in local units; the one above is in screen units for the
        // selection. With a padding of 4, a local 200 by 100 becomes 208 by 108.
        var local = Between(TransformPoint(m_startScreenPoint), TransformPoint(m_endScreenPoint));
        m_rectangleSprite.Transform.LocalPosition = new(local.Center.x, local.Center.y, 0);
        (m_rectangleSprite.Width, m_rectangleSprite.Height) = (local.Width + 2 * m_borderPadding, local.Height + 2 * m_borderPadding);
        Show();
    }
}

/// <summary>An open line through the corners to the finger, drawn after the camera on the same object.</summary>
public sealed class BattleSelectionPolygonRenderer : AbstractSelectionShapeRenderer
{
    [FromTemplate] private Material m_material = null!;
    [FromTemplate] private Camera m_camera = null!;

    /// <summary>
    /// Runs parallel to SelectionScreenPolygon: index i is the same corner in both, so they are
    /// filled and cleared together.
    /// </summary>
    private readonly List<Vector3> m_selectionWorldPolygon = [];
    private Vector2 m_currentScreenPoint;

    public List<Vector2> SelectionScreenPolygon { get; } = [];

    public void AddPoint(Vector2 screenPoint)
    {
        SelectionScreenPolygon.Add(screenPoint);
        m_selectionWorldPolygon.Add(BattleMap3DUtils.PointOnSurfaceByScreenPoint(screenPoint));
        Show();
    }

    public void SetCurrentPoint(Vector2 screenPoint)
    {
        m_currentScreenPoint = screenPoint;
        Show();
    }

    public override void RecalculatePoints()
    {
        for (var i = 0; i < m_selectionWorldPolygon.Count; i++)
            SelectionScreenPolygon[i] = ToScreen(m_selectionWorldPolygon[i]);
        Show();
    }

    /// <summary>
    /// Clears at once and in place: a reader must copy SelectionScreenPolygon before this call, as
    /// a kept reference is emptied too.
    /// </summary>
    public override void Hide() => Close();

    public override void Clear()
    {
        base.Clear();
        SelectionScreenPolygon.Clear();
        m_selectionWorldPolygon.Clear();
        m_currentScreenPoint = default;
    }

    protected override void OnCreated() => SetShown(false);

    /// <summary>
    /// The camera is switched along with the component, because the lines are drawn from its render
    /// callback.
    /// </summary>
    protected override void SetShown(bool isShown) => Enabled = m_camera.Enabled = isShown;

    protected override void OnCameraRendered()
    {
        // With no corner there is nothing to start from, and [^1] below would throw.
        if (SelectionScreenPolygon.Count == 0)
            return;
        Drawing.Lines(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(SelectionScreenPolygon), m_material.Color);
        // Three corners give two fixed edges above and this third one to the finger; no line leads
        // back to the first corner.
        Drawing.Lines([SelectionScreenPolygon[^1], m_currentScreenPoint], m_material.Color);
    }
}
