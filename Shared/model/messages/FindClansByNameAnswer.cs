/*
 * Answers a clan search; it has no Status to signal refusal.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages;

public partial class FindClansByNameAnswer : OutgoingMessage
{
    public override int Type => 145;

    public List<PublicClan> Clans { get; set; }
}
