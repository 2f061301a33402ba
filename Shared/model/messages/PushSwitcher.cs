/*
 * Reports a push setting as a pair: which type, and whether checked.
 */
namespace com.stonecrow.vyr.messages;

public partial class PushSwitcher : Message
{
    public override int Type => 154;

    public bool Checked { get; set; }
    public sbyte PushType { get; set; }
}
