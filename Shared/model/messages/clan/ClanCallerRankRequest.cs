/*
 * Sets the rank for clan callers, sent as a plain integer.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallerRankRequest : Message
{
    public override int Type => MessageTypes.CLAN_CALLER_RANK_REQUEST;

    public int Rank { get; set; }
}
