/*
 * Runs the game server as a console program, with ports and data folder from the command line or
 * else the defaults. The server is ready once its constructor returns; the main thread then only
 * sleeps, which keeps the server from being disposed.
 */
using System.IO;
using System.Runtime.InteropServices;
using System.Threading;
using com.stonecrow.vyr.content;
using LocalServer;

SCDebug.SetInstance(new ConsoleDebug(DebugLevel.Warning));
try
{
    var defaults = new ServerSettings();
    var arguments = new CommandLine(args);
    using var server = new GameServer(new ServerSettings
    {
        Port = int.Parse(arguments.GetArgumentValue("--port", defaults.Port.ToString())),
        HttpPort = int.Parse(arguments.GetArgumentValue("--http-port", defaults.HttpPort.ToString())),
        DataFolder = arguments.GetArgumentValue("--data", defaults.DataFolder),
    });
    Console.WriteLine($"Clients log on at {server.Address} and play at port {server.Port}. Ctrl+C ends the server.");
    Thread.Sleep(Timeout.Infinite);
    return 0;
}
catch (Exception error) when (error is ContentException or IOException or UnauthorizedAccessException or InvalidDataException or ExternalException
    or ArgumentException or FormatException or OverflowException)
{
    // Bad arguments end here as well: "abc" as a port is a FormatException, 99999999999 an
    // OverflowException.
    Console.Error.WriteLine(error.Message);
    return 1;
}
