/*
 * Returns the rating as a bare int; no range is enforced here.
 */
namespace com.stonecrow.vyr.messages;

public partial class RateGameAnswer : Message
{
    public override int Type => 31;

    public int Value { get; set; }
}
