namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandDamageReduce : GAICommand
{
    public const int CATEGORY_NUCLEAR_MISSILE = 5;
    public const int CATEGORY_BUNKER = 6;

    public override int EntityType => 1178;

    public Coordinate[] Values { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandDamageReduce copy = (GAICommandDamageReduce)base.cloneMe();
        copy.Values = GAICopy.of(Values);
        return copy;
    }
}
