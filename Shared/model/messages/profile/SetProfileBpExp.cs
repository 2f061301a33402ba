/*
 * Delivers a level and experience pair under SET_BPEXP.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetProfileBpExp : OutgoingMessage
{
    public SetProfileBpExp()
    {
    }

    /// <summary>
    /// Level comes first, the reverse of the property order; both are ints.
    /// </summary>
    public SetProfileBpExp(int level, int exp)
    {
        Level = level;
        Exp = exp;
    }

    public override int Type => MessageTypes.SET_BPEXP;

    public int Exp { get; set; }
    public int Level { get; set; }
}
