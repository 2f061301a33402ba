/*
 * Returns a caller rank as a plain integer, under type 2057.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallerRankAnswer : ConfirmationMessage
{
    public override int Type => 2057;

    public int Rank { get; set; }
}
