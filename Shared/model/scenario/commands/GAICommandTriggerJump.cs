namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTriggerJump : GAICommand
{
    public override int EntityType => 1173;

    public int IdTrigger { get; set; }
    public Coordinate[] Values { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandTriggerJump copy = (GAICommandTriggerJump)base.cloneMe();
        copy.Values = GAICopy.of(Values);
        return copy;
    }
}
