/*
 * Fills a tip with a product's picture, name and description, and puts it beside the last touch.
 * ShowBoxInfo activates the object, so OnEnabled starts listening for presses; the next press down
 * hides the tip, and OnDisabled stops the listening.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Where a tip goes, seen from the finger.</summary>
public enum PosType { Default, Up, Down }

/// <summary>Tells what a product is, beside the point last touched, until the next touch.</summary>
public sealed class ActiveBoxInfo : SceneComponent
{
    private const int UnitCard = 40, UnlockedText = 470008, LockedText = 470007;

    [FromTemplate] private UISprite m_ico = null!, m_content = null!;
    [FromTemplate] private UILabel m_name = null!, m_desc = null!, m_subDesc = null!;

    public void ShowBoxInfo(string id, PosType pos)
    {
        SceneObject.SetActive(true);
        var product = BackpackUtil.GetProductMetaById(id);
        m_ico.SpriteName = product?.icon ?? "";
        m_name.Text = Texts.Expand(product?.name ?? "");
        m_desc.Text = Texts.Expand(product?.desc ?? "");
        // Only unit cards fill this line. The unit's id stands before the first colon of
        // moreParams, so "12:3" asks about unit 12; text that isn't a number leaves the line
        // empty.
        m_subDesc.Text = product is { type: UnitCard } && int.TryParse(product.moreParams.Split(':')[0], out var unit)
            ? Texts.Get(LuaManager.Instance.CheckIsUnitUnlocked(unit) ? UnlockedText : LockedText)
            : "";
        // Place reads the box's width and height, so the anchors are brought up to date with the
        // new texts first.
        m_content.UpdateAnchors();
        m_content.Transform.LocalPosition = Place(GetPos(), pos);
    }

    public void Hide() => SceneObject.SetActive(false);

    /// <summary>
    /// The result is relative to this object, whose origin Place treats as the middle of the
    /// screen.
    /// </summary>
    public Vector3 GetPos() => Transform.ToLocalPoint(Camera.Interface!.ScreenToWorld(new(Pointer.Position, 0)));

    protected override void OnEnabled() => Pointer.Pressed += OnPress;

    protected override void OnDisabled() => Pointer.Pressed -= OnPress;

    /// <summary>Towards the middle of the screen, and never beyond its upper or lower edge.</summary>
    private Vector3 Place(Vector3 touch, PosType pos)
    {
        var (width, height) = (m_content.Width / 2f, m_content.Height / 2f);
        // The furthest that the box's centre may be from the middle: with an active height of 720
        // and a box 200 high, 360 - 100 = 260. The box has to fit the screen's height, as
        // Math.Clamp throws when its lower bound exceeds the upper.
        var edge = MainUI.Screen.GUIDispatcher.UIRoot.ActiveHeight / 2 - height;
        var isUp = pos == PosType.Up || (pos == PosType.Default && touch.Y < 0);
        return new(touch.X > 0 ? touch.X - width : touch.X + width, Math.Clamp(isUp ? touch.Y + height : touch.Y - height, -edge, edge), 0);
    }

    private void OnPress(SceneObject? pressed, bool isDown)
    {
        if (isDown)
            Hide();
    }
}
