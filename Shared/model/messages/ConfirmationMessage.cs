namespace com.stonecrow.vyr.messages;

/// <summary>An answer that grants or refuses its request.</summary>
public abstract partial class ConfirmationMessage : OutgoingMessage
{
    public const sbyte STATUS_CONFIRMED = 0;

    /// <summary>Positive values are refusals, negative ones are special forms of consent.</summary>
    [Text(Constants = "STATUS_")]
    public sbyte Status { get; set; }

    public bool Confirm => Status < 1;
}
