namespace com.stonecrow.common.utils;

/// <summary>The operations that buttons of the server's messages may trigger.</summary>
public static class ServerOperations
{
    // Windows add here what a button may open, under the name that the server uses.
    private static readonly AllowedMethods allowed = new();

    extension(ReflectionUtils)
    {
        /// <summary>Runs what a button names. False, and a line in the log, when that isn't allowed or fails.</summary>
        public static bool InvokeStaticMethod(string methodRefName, IList<TMSMethodArgument>? args) => allowed.Invoke(methodRefName, args);
    }
}
