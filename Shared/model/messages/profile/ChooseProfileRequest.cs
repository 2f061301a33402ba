/*
 * Asks to select a profile, and declares two numeric side constants next to it.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ChooseProfileRequest : Message
{
    /// <summary>
    /// Numbering starts at 1, so a default int of 0 matches neither side.
    /// </summary>
    public const int CONFEDERATION = 1;
    public const int RESISTANCE = 2;

    public override int Type => MessageTypes.CHOOSE_PROFILE_REQUEST;

    public PublicProfile ChosenProfile { get; set; }
}
