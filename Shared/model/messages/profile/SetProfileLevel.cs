/*
 * Delivers a profile's level as a ProfileLevel object instead of a bare number.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class SetProfileLevel : OutgoingMessage
{
    public override int Type => MessageTypes.SET_PROFILE_LEVEL;

    public ProfileLevel Level { get; set; }
}
