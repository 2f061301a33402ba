using System.Reflection;
using Engine;

// Templates name the classes of the game.
Assembly.Load("Client");

try
{
    if (args is ["gallery", ..])
        return Gallery.Run(args[1..]);
    using var host = new EngineHost(new SdlPlatform("VYR"));
    var camera = new SceneObject("camera", typeof(Camera)).GetComponent<Camera>()!;
    camera.ClearColor = Color.FromHex("1b222b");
    host.Run();
    return 0;
}
catch (InvalidOperationException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
