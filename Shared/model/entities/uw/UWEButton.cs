/*
 * Describes a window button: its look, its text and the action attached to it. Copying is layered:
 * cloneMe creates the concrete type, copyButton fills the button's fields, and copyElement fills
 * the placement and colour.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWEButton : UWElement
{
    public const sbyte TYPE_COLLIDER = 0;
    public const sbyte TYPE_OK = 1;
    public const sbyte TYPE_CANCEL = 2;
    public const sbyte TYPE_FORWARD = 3;
    public const sbyte TYPE_BACKWARD = 4;
    public const sbyte TYPE_TEXT_BLUE = 5;
    public const sbyte TYPE_TEXT_GREEN = 6;
    public const sbyte TYPE_TEXT_RED = 7;
    public const sbyte TYPE_SOCIAL = 8;
    public const sbyte TYPE_BUY = 9;

    public override int EntityType => EntityTypes.UWE_BUTTON;

    public string Text { get; set; }
    public sbyte bType { get; set; }
    public UWAction Action { get; set; }
    public bool EffectEnabled { get; set; }
    public bool Pause { get; set; }

    public override UWElement cloneMe()
    {
        var clone = new UWEButton();
        copyButton(clone);
        return clone;
    }

    /// <summary>
    /// Subclasses call this from their own cloneMe, so a new button property must be added here to
    /// reach their copies as well.
    /// </summary>
    public void copyButton(UWEButton target)
    {
        copyElement(target);
        target.Text = Text;
        target.bType = bType;
        target.EffectEnabled = EffectEnabled;
        target.Pause = Pause;
        // The virtual cloneMe keeps the action's concrete type and gives the copy its own
        // instance; a null Action stays null.
        target.Action = Action?.cloneMe();
    }
}
