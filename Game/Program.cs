using Engine;

try
{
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
