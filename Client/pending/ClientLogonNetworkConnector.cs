/*
 * Adds nothing to AbstractClientNetworkConnector and, being abstract, needs a subclass.
 */
namespace Pending;

public abstract class ClientLogonNetworkConnector : AbstractClientNetworkConnector { }
