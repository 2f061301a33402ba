/*
 * Asks to ignore a country chat participant, identified by public profile.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatIgnoreRequest : Message
{
    public override int Type => MessageTypes.COUNTRY_CHAT_IGNORE_REQUEST;

    public PublicProfile Participant { get; set; }
}
