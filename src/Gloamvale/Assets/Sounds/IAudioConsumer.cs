using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

/// <summary>An element that plays sounds with <see cref="AudioConsumerExtensions"/>.</summary>
public interface IAudioConsumer : IComposite;
