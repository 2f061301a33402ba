/*
 * Sets the level for clan callers; range failures have their own answer code.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallerLevelRequest : Message
{
    public override int Type => MessageTypes.CLAN_CALLER_LEVEL_REQUEST;

    public int Level { get; set; }
}
