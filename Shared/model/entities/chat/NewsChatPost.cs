/*
 * Carries news as text and a date, with neither the sender nor the receiver interface of the other
 * posts.
 */
namespace com.stonecrow.vyr.entities.chat;

public partial class NewsChatPost : ChatPost
{
    public NewsChatPost()
    {
    }

    public NewsChatPost(int id, string text, DateTime date)
    {
        Id = id;
        Text = text;
        Date = date;
    }

    /// <summary>
    /// Sets no Id, unlike the constructor above.
    /// </summary>
    public NewsChatPost(string text, DateTime date)
    {
        Text = text;
        Date = date;
    }

    public override int EntityType => EntityTypes.NEWS_CHAT_POST;
}
