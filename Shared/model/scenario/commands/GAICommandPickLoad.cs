namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandPickLoad : GAICommand
{
    public override int EntityType => 1146;

    public sbyte Id { get; set; }
}
