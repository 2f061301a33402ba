/*
 * Leaves one rectangle of the screen free by laying eight sprites and four colliders around it.
 * Show2D and Show3D start a routine that measures a widget or a block of map cells again each
 * frame and hands the result to Light, which lays the pieces anew only after a change. Clear
 * undoes everything, including the block on scroll views and the lock on the battle camera.
 * Coordinates are local to the anchor with Y pointing up, so places on the screen have a Y of 0 or
 * less.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>
/// Darkens the battle's screen around one rectangle, and takes every touch outside of it. Its anchor stands in the upper left corner
/// of the screen.
/// </summary>
public class GUIDarkenPanel : SceneComponent
{
    private const int Overhang = 5;
    /// <summary>
    /// Reaches from the anchor in all four directions, so one collider of 10000 by 10000 covers the
    /// screen while a widget's delay runs.
    /// </summary>
    private const int Everywhere = 5000;

    [FromTemplate] private Transform m_anchor = null!;
    [FromTemplate] private SceneObject m_sprites = null!;
    [FromTemplate] private SceneObject m_colliders = null!;
    [FromTemplate] private int m_spriteInflateSize;
    [FromTemplate] private UISprite m_spriteLeftTop = null!, m_spriteCenterTop = null!, m_spriteRightTop = null!;
    [FromTemplate] private UISprite m_spriteLeftCenter = null!, m_spriteRightCenter = null!;
    [FromTemplate] private UISprite m_spriteLeftBottom = null!, m_spriteCenterBottom = null!, m_spriteRightBottom = null!;
    [FromTemplate] private BoxCollider m_colliderTop = null!, m_colliderLeft = null!, m_colliderRight = null!, m_colliderBottom = null!;
    private readonly Point2i[] m_corners = new Point2i[4];
    /// <summary>
    /// What was laid last. Light compares with it, and Set2DArea takes the screen's size from it.
    /// </summary>
    private (Recti Area, Vector2 Screen) m_lit;
    /// <summary>
    /// Whether this panel holds the camera's lock at present.
    /// </summary>
    private bool m_translateDisable;

    public event Action? OnShowEvent;

    public event Action? OnHideEvent;

    public bool IsShowed { get; private set; }

    /// <summary>The lit place follows the widget. All input is blocked until the widget's delay is over.</summary>
    public void Show2D(GUIBattleTutorialWidget widget)
    {
        // Only the routines stop here. What was lit before stays until ShowWidget calls Clear
        // after the delay.
        StopAllRoutines();
        StartRoutine(ShowWidget(widget));
    }

    /// <summary>The camera stays where it is meanwhile, but the window may be resized: the lit place follows.</summary>
    public void Show3D(Recti cells)
    {
        Hide();
        // Must follow Hide, whose Clear releases the lock again.
        SetTranslateDisable(true);
        StartRoutine(ShowCells(cells));
    }

    /// <summary>Nothing is darkened around what moves.</summary>
    public void Show3D(IClientEntity entity) => Hide();

    public void Hide()
    {
        StopAllRoutines();
        Clear();
    }

    protected override void OnCreated() => Clear();

    /// <summary>
    /// The flag is static and would go on blocking scroll views after this panel is gone.
    /// </summary>
    protected override void OnDestroyed() => UIScrollView.DragBlocked = false;

    /// <summary>
    /// Takes edges and sets middle and size, so the sprite's pivot must be its centre: edges at 100
    /// and 300 give X 200 and width 200.
    /// </summary>
    private static void Place(UISprite sprite, int left, int top, int right, int bottom)
    {
        sprite.SetLocalPositionEx((left + right) / 2f, (top + bottom) / 2f, 0);
        (sprite.Width, sprite.Height) = (right - left, top - bottom);
    }

    /// <summary>
    /// Sizes stop at 0, because a rectangle that reaches past the screen's edge turns a strip
    /// inside out: a top of 20 would give the upper collider a height of 5 - 20 = -15.
    /// </summary>
    private static void Place(BoxCollider box, int left, int top, int right, int bottom)
    {
        box.Center = new((left + right) / 2f, (top + bottom) / 2f, box.Center.Z);
        box.Size = new(Math.Max(right - left, 0), Math.Max(top - bottom, 0), 0);
    }

    private void Clear()
    {
        // Listeners hear of the hiding while sprites and colliders are still active.
        DoHideEvent();
        m_sprites.SetActive(false);
        m_colliders.SetActive(false);
        UIScrollView.DragBlocked = false;
        SetTranslateDisable(false);
    }

    private IEnumerator ShowWidget(GUIBattleTutorialWidget widget)
    {
        Place(m_colliderTop, -Everywhere, Everywhere, Everywhere, -Everywhere);
        m_colliders.SetActive(true);
        if (widget.DarkeningDelay > 0)
            yield return Yielders.ForSeconds(widget.DarkeningDelay);
        // Resets IsShowed, so that the first Light lays all pieces, even for the same rectangle as
        // before, and shrinks the top collider from its full cover. It also lifts the drag block,
        // which is therefore set afterwards.
        Clear();
        UIScrollView.DragBlocked = true;
        var bound = widget.BoundWidget;
        while (LoomTools.GetActive(bound))
        {
            var bounds = UIWidget.RelativeBounds(m_anchor, bound.Transform);
            Light(new(new((int)bounds.Min.X, (int)bounds.Min.Y), new Point2i((int)bounds.Max.X, (int)bounds.Max.Y)));
            yield return RoutineWait.EndOfFrame;
        }
        // Leaves one more frame in which a call of Hide or of another Show can stop this routine
        // before the error is logged.
        yield return null;
        SCDebug.Error(
            "GUIDarkenPanel.ShowWidget::Widget is not active and enabled",
            new ClientEventPairList { { CEParamNameS.WidgetNames, string.Join(", ", widget.Names) } });
        Clear();
    }

    private IEnumerator ShowCells(Recti cells)
    {
        // Has no end of its own; StopAllRoutines ends it.
        while (true)
        {
            // The corners are projected one by one, since a rectangle on the ground need not be
            // one on the screen. Light then gets their bounds.
            m_corners[0] = PlaceOf(cells.XMin, cells.YMin);
            m_corners[1] = PlaceOf(cells.XMax, cells.YMin);
            m_corners[2] = PlaceOf(cells.XMax, cells.YMax);
            m_corners[3] = PlaceOf(cells.XMin, cells.YMax);
            Light(Util3d.CalculateBounds(m_corners));
            yield return RoutineWait.EndOfFrame;
        }
    }

    private Point2i PlaceOf(int x, int y)
    {
        // Goes from the map's world to screen pixels, through the GUI camera into the GUI's world,
        // and from there into the anchor's space. The table of points is indexed by row first.
        var screen = BattleMap3DUtils.WorldPointToScreenPoint(ClientBattleContext.Map.CellWorldPoints[y, x]);
        var place = m_anchor.ToLocalPoint(ClientBattleContext.Screen.GUI2DCamera.ScreenToWorld(new(screen.X, screen.Y, 0)));
        return new((int)place.X, (int)place.Y);
    }

    /// <summary>What stands right already isn't laid anew.</summary>
    private void Light(Recti area)
    {
        // The resolution is compared too, because the outer edges depend on it: after a resize the
        // same area must be laid again.
        var lit = (area, UIRootWidthAdjustment.Instance!.UIScreenResolution);
        if (IsShowed && lit.Equals(m_lit))
            return;
        // Stored before Set2DArea, which reads the screen's size from here.
        m_lit = lit;
        Set2DArea(area.XMin, area.YMax, area.XMax, area.YMin);
        DoShowEvent();
    }

    private void Set2DArea(int left, int top, int right, int bottom)
    {
        BattleWindowUtils.CloseDialogs();
        var screen = m_lit.Screen;
        // The outer edges lie a little outside the screen: 1280 by 720 gives 1285 and -725.
        int farRight = (int)MathF.Ceiling(screen.X) + Overhang, farBottom = -(int)MathF.Ceiling(screen.Y) - Overhang;
        Place(m_colliderTop, -Overhang, Overhang, farRight, top);
        // The side colliders reach 5 units into the upper and lower ones, so no gap is left at the
        // seams.
        Place(m_colliderLeft, -Overhang, top + Overhang, left, bottom - Overhang);
        Place(m_colliderRight, right, top + Overhang, farRight, bottom - Overhang);
        Place(m_colliderBottom, -Overhang, bottom, farRight, farBottom);
        m_colliders.SetActive(true);

        (left, top, right, bottom) = (left - m_spriteInflateSize, top + m_spriteInflateSize, right + m_spriteInflateSize, bottom - m_spriteInflateSize);
        // The sprites' hole is larger than the colliders' by m_spriteInflateSize on each side:
        // with 10, an area from 100 to 300 across is lit from 90 to 310, but open to touches only
        // from 100 to 300.
        Place(m_spriteLeftTop, -Overhang, Overhang, left, top);
        Place(m_spriteCenterTop, left, Overhang, right, top);
        Place(m_spriteRightTop, right, Overhang, farRight, top);
        Place(m_spriteLeftCenter, -Overhang, top, left, bottom);
        Place(m_spriteRightCenter, right, top, farRight, bottom);
        Place(m_spriteLeftBottom, -Overhang, bottom, left, farBottom);
        Place(m_spriteCenterBottom, left, bottom, right, farBottom);
        Place(m_spriteRightBottom, right, bottom, farRight, farBottom);
        m_sprites.SetActive(true);
    }

    private void SetTranslateDisable(bool isDisabled)
    {
        // Keeps Lock and Unlock in pairs, although Clear asks for the release each time.
        if (isDisabled == m_translateDisable)
            return;
        m_translateDisable = isDisabled;
        var locker = ClientBattleContext.Screen.BattlefieldCamera.TranslateDisableLocker;
        if (isDisabled)
            locker.Lock(this);
        else
            locker.Unlock(this);
    }

    private void DoShowEvent() => SetShowed(true, OnShowEvent);

    private void DoHideEvent() => SetShowed(false, OnHideEvent);

    private void SetShowed(bool isShowed, Action? changed)
    {
        // Events go out only on a change, so the Clear at creation or a second Hide raises none.
        // The flag is set first, so listeners read the new state.
        if (IsShowed == isShowed)
            return;
        IsShowed = isShowed;
        changed.SCSafeInvoke();
    }
}
