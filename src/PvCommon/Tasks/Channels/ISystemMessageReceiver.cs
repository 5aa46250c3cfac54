namespace TaskLibrary.Channels;

public interface ISystemMessageReceiver
{
    void ReceiveSystemMessage(SystemMessage message);
}
