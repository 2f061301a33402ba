/*
 * Returns a rating of the game as a plain number.
 */
namespace com.stonecrow.vyr.messages;

public partial class RateGameAnswer : Message
{
    public override int Type => MessageTypes.RATE_GAME_ANSWER;

    public int Value { get; set; }
}
