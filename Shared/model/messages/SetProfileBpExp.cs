/*
 * Server message that sends Exp and Level together, so both change at once.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetProfileBpExp : OutgoingMessage
{
    public override int Type => 1012;

    public int Exp { get; set; }
    public int Level { get; set; }
}
