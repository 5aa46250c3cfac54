namespace TaskLibrary.Channels;

public interface ISystemMessageSender
{
    IDisposable SubscribeSystemMessage(Action<SystemMessage> handler);
}
