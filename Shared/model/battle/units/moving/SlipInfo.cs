/*
 * Keeps the state of a slip as plain serializable numbers, split into a regular slip offset and a
 * strafe offset that add up to the total. The two parts can be reset apart: clearOnlyRegular
 * leaves the strafe standing, and clear drops both.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>How a unit on foot slips past another.</summary>
public sealed partial class SlipInfo : StoneCrowSerializable
{
    public int AngleTangent1 { get; set; }
    public int AngleTangent2 { get; set; }
    public int ClosestRadius { get; set; }
    public int ClosestX { get; set; }
    public int ClosestY { get; set; }
    public int Orient1 { get; set; }
    public int Orient2 { get; set; }
    public int SlipDo { get; set; }
    public int SlipDx { get; set; }
    public int SlipDy { get; set; }
    public int StepCount { get; set; }
    public int StepCur { get; set; }
    public int StepTangent1 { get; set; }
    public int StepTangent2 { get; set; }
    public int StrafeAngle { get; set; }
    public int StrafeDx { get; set; }
    public int StrafeDy { get; set; }
    public int StrafeLen { get; set; }
    public int StrafeMax { get; set; }
    public int StrafeStep { get; set; }
    public int XFrom { get; set; }
    public int XTangent1 { get; set; }
    public int XTangent2 { get; set; }
    public int XTo { get; set; }
    public int YFrom { get; set; }
    public int YTangent1 { get; set; }
    public int YTangent2 { get; set; }
    public int YTo { get; set; }

    /// <summary>
    /// Computed on each read, so it can't go stale: SlipDx 10 with StrafeDx -4 gives 6.
    /// </summary>
    public int TotalDx => SlipDx + StrafeDx;
    public int TotalDy => SlipDy + StrafeDy;

    public void clearOnlyRegular()
    {
        SlipDx = 0;
        SlipDy = 0;
        SlipDo = 0;
        StepCount = 0;
    }

    /// <summary>
    /// Zeroes only offsets and lengths; StepCur, StrafeStep, the tangents and the end points keep
    /// their old values, so a new slip has to set those it reads.
    /// </summary>
    public void clear()
    {
        clearOnlyRegular();
        StrafeLen = 0;
        StrafeDx = 0;
        StrafeDy = 0;
    }
}
