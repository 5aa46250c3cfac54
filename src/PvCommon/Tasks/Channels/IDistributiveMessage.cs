namespace TaskLibrary.Channels;

/// <summary>A message that names its handler.</summary>
public interface IDistributiveMessage
{
    int Address { get; }
}
