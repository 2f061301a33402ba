namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandFlagJump : GAICommand
{
    public override int EntityType => 1169;

    public FlagJumpSide[] Sides { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandFlagJump copy = (GAICommandFlagJump)base.cloneMe();
        copy.Sides = GAICopy.of(Sides);
        return copy;
    }
}
