namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCounterJump : GAICommand
{
    public override int EntityType => 1167;

    public int IdCounter { get; set; }
    public Coordinate[] Values { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandCounterJump copy = (GAICommandCounterJump)base.cloneMe();
        copy.Values = GAICopy.of(Values);
        return copy;
    }
}
