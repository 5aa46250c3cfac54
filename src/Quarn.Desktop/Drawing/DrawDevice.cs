using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Matrix = Microsoft.Xna.Framework.Matrix;
using PixelArea = Microsoft.Xna.Framework.Rectangle;

namespace Quarn.Desktop;

/// <summary>Draws a frame's list on the graphics card: one call for each batch, off-screen pictures first.</summary>
internal sealed class DrawDevice : IDisposable
{
    private static readonly RasterizerState Clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };

    /// <summary>Takes the one smaller copy that fits best: blending two of them costs much without a graphics card.</summary>
    private static readonly SamplerState SmoothAndSmall = new()
    {
        Filter = TextureFilter.LinearMipPoint,
        AddressU = TextureAddressMode.Clamp,
        AddressV = TextureAddressMode.Clamp,
    };

    private readonly GraphicsDevice _device;
    private readonly BasicEffect _effect;
    private readonly Texture2D _white;
    private readonly TextureStore _textures;
    private readonly StencilStates _stencils;

    private VertexPositionColorTexture[] _vertices = new VertexPositionColorTexture[4096];
    private int[] _indices = new int[6144];
    private DynamicVertexBuffer? _vertexBuffer;
    private DynamicIndexBuffer? _indexBuffer;
    private int _targetHeight;

    public DrawDevice(GraphicsDevice device)
    {
        _device = device;
        _effect = new BasicEffect(device) { TextureEnabled = true, VertexColorEnabled = true };
        _textures = new TextureStore(device);
        _stencils = new StencilStates(device);
        _white = new Texture2D(device, 1, 1);
        _white.SetData<byte>([255, 255, 255, 255]);
    }

    public void Draw(DrawList list, Color background)
    {
        _textures.Continue();
        Fill(list);
        _device.RasterizerState = Clipped;
        _device.SamplerStates[0] = SmoothAndSmall;

        // Setting the window as the target again would lose what it shows, so all other targets come first.
        Draw(list.Batches, isOffScreen: true);
        _device.SetRenderTarget(null);
        _device.Clear(list.HasShapes ? ClearOptions.Target | ClearOptions.Stencil : ClearOptions.Target, ToDevice(background), 1, 0);
        Draw(list.Batches, isOffScreen: false);
    }

    public void Dispose()
    {
        _textures.Dispose();
        _stencils.Dispose();
        _vertexBuffer?.Dispose();
        _indexBuffer?.Dispose();
        _white.Dispose();
        _effect.Dispose();
    }

    private void Draw(ReadOnlySpan<DrawBatch> batches, bool isOffScreen)
    {
        DrawView? view = null;
        foreach (var batch in batches)
        {
            if (batch.View.Target is not null != isOffScreen)
            {
                continue;
            }

            if (batch.View != view)
            {
                view = batch.View;
                Use(view);
            }

            if (batch.IndexCount > 0 && Clip(view, batch.Clip))
            {
                _effect.Texture = batch.Texture is null ? _white : _textures.Take(batch.Texture);
                Mix(batch.Effect as ColorMix);
                _stencils.Use(batch.Stencil, _effect).CurrentTechnique.Passes[0].Apply();
                _device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, batch.FirstIndex, batch.IndexCount / 3);
            }
        }
    }

    private void Use(DrawView view)
    {
        if (view.Target is { } target)
        {
            _device.SetRenderTarget((RenderTarget2D)_textures.Take(target));
            _device.Clear(ToDevice(view.Clear ?? Color.Clear));
        }

        _targetHeight = view.Target?.Height ?? _device.PresentationParameters.BackBufferHeight;
        var pixels = ToPixels(view.Viewport);
        _device.Viewport = new Viewport(pixels);

        // The viewport's edges may lie between two pixels; the visible part follows the pixels, so that nothing is stretched.
        var unit = UnitsPerPixel(view);
        var left = view.Visible.X + ((pixels.Left - view.Viewport.X) * unit.X);
        var bottom = view.Visible.Y + ((_targetHeight - pixels.Bottom - view.Viewport.Y) * unit.Y);
        _effect.Projection = Matrix.CreateOrthographicOffCenter(
            left,
            left + (pixels.Width * unit.X),
            bottom,
            bottom + (pixels.Height * unit.Y),
            -1,
            1);
    }

    /// <summary>Cuts what follows to a part of the view; false when nothing would be left.</summary>
    private bool Clip(DrawView view, Rect? clip)
    {
        var area = view.Viewport;
        if (clip is { } part)
        {
            var unit = UnitsPerPixel(view);
            area = Rect.FromCorners(
                ((part.Min - view.Visible.Min) / unit) + area.Min,
                ((part.Min + part.Size - view.Visible.Min) / unit) + area.Min).Intersect(area);
        }

        var pixels = ToPixels(area);
        _device.ScissorRectangle = pixels;
        return pixels is { Width: > 0, Height: > 0 };
    }

    /// <summary>The card's standard effect can move colours towards another one only as fog. The fog's depth then says how far.</summary>
    private void Mix(ColorMix? mix)
    {
        _effect.FogEnabled = mix is not null;
        if (mix is { Color: var color })
        {
            _effect.FogColor = new Microsoft.Xna.Framework.Vector3(color.R, color.G, color.B);
            _effect.FogStart = color.A;
            _effect.FogEnd = color.A - 1;
        }
    }

    private static Vector2 UnitsPerPixel(DrawView view) => view.Visible.Size / view.Viewport.Size;

    /// <summary>From a lower left corner to the device's upper left one.</summary>
    private PixelArea ToPixels(Rect area)
    {
        var left = (int)MathF.Round(area.X);
        var bottom = (int)MathF.Round(area.Y);
        var right = (int)MathF.Round(area.Right);
        var top = (int)MathF.Round(area.Top);
        return new PixelArea(left, _targetHeight - top, right - left, top - bottom);
    }

    private static Microsoft.Xna.Framework.Color ToDevice(Color color) =>
        new(color.R * color.A, color.G * color.A, color.B * color.A, color.A);

    private void Fill(DrawList list)
    {
        var vertices = list.Vertices;
        if (vertices.Length == 0)
        {
            return;
        }

        if (_vertices.Length < vertices.Length)
        {
            _vertices = new VertexPositionColorTexture[Math.Max(vertices.Length, _vertices.Length * 2)];
        }

        for (var i = 0; i < vertices.Length; i++)
        {
            ref readonly var vertex = ref vertices[i];
            _vertices[i] = new VertexPositionColorTexture(
                new Microsoft.Xna.Framework.Vector3(vertex.Position.X, vertex.Position.Y, 0),
                ToDevice(vertex.Color),
                new Microsoft.Xna.Framework.Vector2(vertex.Uv.X, vertex.Uv.Y));
        }

        var indices = list.Indices;
        if (_indices.Length < indices.Length)
        {
            _indices = new int[Math.Max(indices.Length, _indices.Length * 2)];
        }

        indices.CopyTo(_indices);
        if (_vertexBuffer is null || _vertexBuffer.VertexCount < _vertices.Length)
        {
            _vertexBuffer?.Dispose();
            _vertexBuffer = new DynamicVertexBuffer(_device, VertexPositionColorTexture.VertexDeclaration, _vertices.Length, BufferUsage.WriteOnly);
        }

        if (_indexBuffer is null || _indexBuffer.IndexCount < _indices.Length)
        {
            _indexBuffer?.Dispose();
            _indexBuffer = new DynamicIndexBuffer(_device, IndexElementSize.ThirtyTwoBits, _indices.Length, BufferUsage.WriteOnly);
        }

        _vertexBuffer.SetData(_vertices, 0, vertices.Length, SetDataOptions.Discard);
        _indexBuffer.SetData(_indices, 0, indices.Length, SetDataOptions.Discard);
        _device.SetVertexBuffer(_vertexBuffer);
        _device.Indices = _indexBuffer;
    }
}
