using Microsoft.Xna.Framework.Graphics;

namespace Quarn.Desktop;

/// <summary>Cuts to shapes: a shape writes its number into the card's stencil buffer, and what is cut to it is drawn where that number stands.</summary>
internal sealed class StencilStates(GraphicsDevice device) : IDisposable
{
    private readonly BlendState _unseen = new() { ColorWriteChannels = ColorWriteChannels.None };
    private readonly AlphaTestEffect _opaquePixels = new(device) { ReferenceAlpha = 127 };
    private readonly Dictionary<Stencil, DepthStencilState> _states = [];

    /// <summary>Prepares the card for a batch, and returns the effect that draws it.</summary>
    public Effect Use(Stencil stencil, BasicEffect ordinary)
    {
        device.BlendState = stencil.IsShape ? _unseen : BlendState.AlphaBlend;
        device.DepthStencilState = stencil == default ? DepthStencilState.None : GetState(stencil);
        if (!stencil.IsShape)
        {
            return ordinary;
        }

        (_opaquePixels.Texture, _opaquePixels.Projection) = (ordinary.Texture, ordinary.Projection);
        return _opaquePixels;
    }

    public void Dispose()
    {
        _unseen.Dispose();
        _opaquePixels.Dispose();
        foreach (var state in _states.Values)
        {
            state.Dispose();
        }
    }

    private DepthStencilState GetState(Stencil stencil) => _states.GetValueOrDefault(stencil) ?? (_states[stencil] = new DepthStencilState
    {
        DepthBufferEnable = false,
        StencilEnable = true,
        ReferenceStencil = stencil.Number,
        StencilFunction = stencil.IsShape ? CompareFunction.Always : CompareFunction.Equal,
        StencilPass = stencil.IsShape ? StencilOperation.Replace : StencilOperation.Keep,
    });
}
