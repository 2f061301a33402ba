namespace com.stonecrow.vyr.messages.training;

public partial class TrainingBattleConfirmRequest : Message
{
    public override int Type => 2613;

    public bool Confirm { get; set; }
}
