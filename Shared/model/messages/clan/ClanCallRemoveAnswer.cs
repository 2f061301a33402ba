/*
 * Confirms a clan call removal; it defines no status codes or data of its own.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallRemoveAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.CLAN_CALL_REMOVE_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CALL_REMOVE_REQUEST;
}
