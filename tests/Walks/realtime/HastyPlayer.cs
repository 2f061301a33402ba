using System.IO;
using Engine;
using Game;
using LocalServer;

namespace Walks;

/// <summary>
/// Runs the game as <c>./run</c> does, in real time and with its own server, and presses every button on the way to a
/// battle as soon as it appears.
/// </summary>
internal sealed class HastyPlayer : SceneComponent
{
    private const float SecondsBetweenPresses = 2;

    private static readonly string[] Buttons =
        ["agree", "sure", "skipCgBtn", "guestLogin", "login_start", "confirm", "confAction", "skipAll", "startInitialButton", "tabBattle"];

    private Func<bool> watch = null!;
    private UIWidget? pressed;
    private float pressTime;

    /// <param name="watch">Runs in every frame, and says whether buttons are to be pressed.</param>
    public static void Play(string dataFolder, Func<bool> watch, bool draws = true, ServerSettings? server = null)
    {
        server ??= MakeServer(dataFolder);
        GameStart.Run(dataFolder, server, () => new SdlPlatform("Hasty", 1280, 720, isHidden: true), host =>
        {
            host.DrawsEveryFrame = draws;
            var player = new SceneObject("player");
            SceneObject.KeepOverScenes(player);
            player.AddComponent<HastyPlayer>().watch = watch;
        });
    }

    public static ServerSettings MakeServer(string dataFolder) => MakeServer(dataFolder, Random.Shared.Next(11000, 20000));

    public static ServerSettings MakeServer(string dataFolder, int port) =>
        new() { Port = port, HttpPort = port + 10, DataFolder = Path.Combine(dataFolder, "server") };

    protected override void OnUpdate()
    {
        if (!watch())
            return;
        var shown = SceneLoader.Roots.SelectMany(root => root.GetComponentsInChildren<UIWidget>()).ToList();
        if (shown.Find(widget => widget.Name == "guestLogin").IsAlive(out var login))
            login.GetComponentInParent<UIPanel>()!.GetComponentInChildren<UIToggle>()!.Value = true;
        var button = Buttons.Select(name => shown.Find(widget => widget.Name == name)).FirstOrDefault(widget => widget != null);
        if (button == null || (button == pressed && Clock.RealTime < pressTime + SecondsBetweenPresses))
            return;
        (pressed, pressTime) = (button, Clock.RealTime);
        button.SceneObject.Send("OnClick");
    }
}
