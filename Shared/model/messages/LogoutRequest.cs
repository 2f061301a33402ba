/*
 * Travels as type 90 and gives the logout reason as an integer.
 */
namespace com.stonecrow.vyr.messages;

public partial class LogoutRequest : Message
{
    public override int Type => 90;

    public int Reason { get; set; }
}
