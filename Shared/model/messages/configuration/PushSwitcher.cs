/*
 * Pairs a push type number with its on or off state.
 */
namespace com.stonecrow.vyr.messages;

public partial class PushSwitcher : Message
{
    public override int Type => MessageTypes.PUSH_SWITCHER;

    public sbyte PushType { get; set; }
    public bool Checked { get; set; }
}
