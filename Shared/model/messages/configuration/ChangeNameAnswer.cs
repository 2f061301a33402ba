namespace com.stonecrow.vyr.messages.configuration;

public partial class ChangeNameAnswer : ConfirmationMessage
{
    public override int Type => 1063;

    public bool MayChangeName { get; set; }
    public string Name { get; set; }
}
