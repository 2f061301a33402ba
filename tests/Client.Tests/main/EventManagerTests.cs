/*
 * Checks when a static event manager puts the removal of listeners into effect. Hear appends the
 * word that Raise passes, so heard tells which dispatches reached it and in what order. As
 * listeners would outlive a test, the manager is cleared before and after it.
 */
using com.stonecrow.vyr.scenes.main;

namespace Client.Tests.main;

[Collection("engine")]
public sealed class EventManagerTests : IDisposable
{
    private string heard = "";

    public EventManagerTests() => EventManager.Clear();

    public void Dispose() => EventManager.Clear();

    [Fact]
    public void Removals_wait_for_the_end_of_the_outermost_dispatch()
    {
        EventManager.AddListener(EventID.UpdateGold, _ =>
        {
            // Both removals are asked for during the dispatch of gold, so "inner" and "outer"
            // still get through, and "again" reaches neither listener.
            EventManager.SafeRemoveListener(EventID.UpdateGold, Hear);
            EventManager.SafeRemoveListener(EventID.UpdateCredits);
            Raise(EventID.UpdateCredits, "inner ");
        });
        // Gold is listed twice, yet "outer" is heard once: a repeated listener counts as one.
        foreach (var id in new[] { EventID.UpdateGold, EventID.UpdateGold, EventID.UpdateCredits })
            EventManager.AddListener(id, Hear);

        Raise(EventID.UpdateGold, "outer");
        Raise(EventID.UpdateGold, "again");
        Assert.Equal("inner outer", heard);
    }

    [Fact]
    public void A_failing_listener_ends_its_dispatch_but_not_the_next()
    {
        void Fail(Dictionary<string, object?>? args)
        {
            EventManager.SafeRemoveListener(EventID.UpdateGold, Fail);
            throw new FormatException();
        }

        EventManager.AddListener(EventID.UpdateGold, Fail);
        EventManager.AddListener(EventID.UpdateGold, Hear);
        // Hear comes after Fail and misses "first". The removal of Fail must take effect despite
        // the exception, or "second" would throw too.
        Assert.Throws<FormatException>(() => Raise(EventID.UpdateGold, "first"));
        Raise(EventID.UpdateGold, "second");
        Assert.Equal("second", heard);
    }

    private static void Raise(EventID id, string word) => EventManager.Dispath(id, new() { ["word"] = word });

    private void Hear(Dictionary<string, object?>? args) => heard += args!["word"];
}
