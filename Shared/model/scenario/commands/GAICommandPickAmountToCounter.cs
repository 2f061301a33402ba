namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandPickAmountToCounter : GAICommand
{
    public override int EntityType => 1176;

    public int Id { get; set; }
}
