/*
 * An empty class that WindowsPending extends with the static RegisterCommand.
 */
namespace Pending;

public class CommonAnswer { }
