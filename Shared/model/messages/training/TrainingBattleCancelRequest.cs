namespace com.stonecrow.vyr.messages.training;

public partial class TrainingBattleCancelRequest : Message
{
    public override int Type => 2614;
}
