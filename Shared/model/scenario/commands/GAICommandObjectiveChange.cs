namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandObjectiveChange : GAICommand
{
    public override int EntityType => 1142;

    public int Id { get; set; } = 1;
    public sbyte State { get; set; } = 1;
}
