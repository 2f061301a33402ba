/*
 * Answers a profile search with public profiles; it has no Status for refusals.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class FindProfilesByNameAnswer : OutgoingMessage
{
    public override int Type => 143;

    public List<PublicProfile> Profiles { get; set; }
}
