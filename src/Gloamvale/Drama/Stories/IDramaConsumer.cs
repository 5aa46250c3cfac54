using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

/// <summary>A view that plays story scenes with <see cref="DramaConsumerExtensions"/>.</summary>
public interface IDramaConsumer : IComposite;
