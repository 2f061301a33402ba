/*
 * Gives chat posts a common text and date; being abstract, it needs a subclass.
 */
namespace com.stonecrow.vyr.entities.chat;

public abstract partial class ChatPost : Entity
{
    public const string DATE = "date";
    public const string TEXT = "text";

    [Text(Length = 300)] public string Text { get; set; }
    public DateTime Date { get; set; }
}
