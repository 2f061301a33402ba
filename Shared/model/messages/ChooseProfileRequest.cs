/*
 * Submits the chosen profile as a full PublicProfile, not an id.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ChooseProfileRequest : Message
{
    public override int Type => 1060;

    public PublicProfile ChosenProfile { get; set; }
}
