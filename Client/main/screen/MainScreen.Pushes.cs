namespace com.stonecrow.vyr.scenes.main;

// What the pages of a feature share while the scene lasts, whether one of them is open or not.
public sealed partial class MainScreen
{
    public ClanPushes Clans { get; } = new();
    public ResearchPushes Research { get; } = new();
    public ChatPushes Chats { get; } = new();
    public StorePushes Store { get; } = new();

    public RequestQueue Requests => field != null ? field : field = SceneObject.AddComponent<RequestQueue>();
}
