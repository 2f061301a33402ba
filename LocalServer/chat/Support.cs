/*
 * Gives each player a support talk of his own, named after his profile id. Sender 0 stands for the
 * support side, which decides what counts as unread and what is shown as its post. The first join
 * puts a greeting there, and the player's posts are stored after it without an answer.
 */
using com.stonecrow.vyr.entities.chat;
using com.stonecrow.vyr.messages.chat.support;

namespace LocalServer.Chats;

/// <summary>Where players ask for help. Nobody answers here: one post says so, and where help is. What is written is kept.</summary>
internal sealed class Support
{
    private readonly World world;
    private readonly Talks talks;

    public Support(World world, Talks talks)
    {
        (this.world, this.talks) = (world, talks);
        world.Arrived += player =>
        {
            // Sent only when something is unread, so silence means none.
            if (CountUnread(player.Profile) is > 0 and var count)
                player.Send(new SupportChatUnreadCountNotification { Count = count });
        };
    }

    public void Register(Requests requests)
    {
        requests.Handle<SupportChatJoinRequest, SupportChatJoinAnswer>((player, _) =>
        {
            // Greeting goes before reading, so that the first page already holds it.
            Greet(player.Profile);
            var page = Read(player, long.MaxValue);
            return new() { Posts = page.Posts, Finished = page.IsFinished };
        });
        // Joining keeps nothing about the player, so there is nothing to undo.
        requests.Take<SupportChatLeaveRequest>((_, _) => { });
        requests.Handle<SupportChatHistoryRequest, SupportChatHistoryAnswer>((player, request) =>
        {
            var page = Read(player, request.MessageId);
            return new(page.Posts, page.IsFinished);
        });
        requests.Handle<SupportChatPostRequest, SupportChatPostAnswer>((player, request) =>
        {
            string text = Writing.Clean(request.Text, Writing.LongestToSupport) ?? throw new Refusal(SupportChatPostAnswer.STATUS_INVALID_TEXT);
            // Here 0 is the receiver, as it is the sender in the greeting.
            return new(Describe(talks.Add(NameOf(player.Profile), player.Profile.Id, 0, text)));
        });
        // Marks just the named post, not the older ones as private rooms do. Without a talk or a
        // matching post nothing happens.
        requests.Take<SupportChatReadRequest>((player, request) => talks.Find(NameOf(player.Profile))?.Posts.Find(post => post.Id == request.Post?.Id)?.IsRead = true);
    }

    public int CountUnread(PlayerProfile profile) => talks.Find(NameOf(profile))?.Posts.Count(post => post.Sender == 0 && !post.IsRead) ?? 0;

    private static string NameOf(PlayerProfile profile) => "support " + profile.Id;

    private static SupportChatPost Describe(StoredPost post) => new() { Id = post.Id, Text = post.Text, Date = post.Date, Read = post.IsRead, FromSupport = post.Sender == 0 };

    private void Greet(PlayerProfile profile)
    {
        // Any existing talk prevents the greeting, so it is written once, and not at all for
        // somebody who posted before he first joined.
        if (talks.Find(NameOf(profile)) == null)
            talks.Add(NameOf(profile), 0, profile.Id, world.Content.Profile.SupportPosts[0].Text);
    }

    private Page<SupportChatPost> Read(Player player, long before) => talks.Read(NameOf(player.Profile), before, Describe);
}
