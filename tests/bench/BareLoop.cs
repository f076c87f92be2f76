/*
 * Serves as the yardstick for the real presenter: FrameCost draws a list with both and divides the
 * processor times. Draw copies all quads into one buffer, uploads it once, then walks the list
 * again with one draw call per item. Solids must have been prepared and textures uploaded before,
 * since nothing here does so.
 */
using Salon.Engine;
using Salon.Platform;
using Salon.Platform.Graphics;

namespace Salon.Bench;

/// Draws the same quads as a table's frame, one after another and nothing else, as a plain OpenGL program does.
sealed unsafe class BareLoop
{
    /// <summary>
    /// Colours are multiplied by their alpha here. Positions count from the top left: in a window
    /// 1280 wide, x = 320 becomes -0.5, and y = 0 becomes 1, the top.
    /// </summary>
    const string Vertex = """
        layout(location = 0) in vec2 position;
        layout(location = 1) in vec4 color;
        layout(location = 2) in vec2 uv;
        uniform vec2 window;
        out vec4 tint;
        out vec2 at;
        void main() {
            tint = vec4(color.rgb*color.a, color.a);
            at = uv;
            gl_Position = vec4(position.x/window.x*2.0 - 1.0, 1.0 - position.y/window.y*2.0, 0, 1);
        }
        """;

    const string Fragment = """
        in vec4 tint;
        in vec2 at;
        uniform sampler2D picture;
        out vec4 result;
        void main() { result = texture(picture, at)*tint; }
        """;

    readonly ShaderProgram shader = new(Vertex, Fragment);
    readonly QuadBuffers buffers = new();

    public void Draw(DrawList list)
    {
        Gl.Viewport(0, 0, (int)Screen.Window.X, (int)Screen.Window.Y);
        Presenter.Clear();
        shader.Use();
        ShaderProgram.Set(shader.Uniform("window"), Screen.Window);
        var quads = 0;
        foreach (ref readonly var item in list.Items)
        {
            buffers.Write(quads, item.Vertices.AsSpan(0, item.QuadCount * 4));
            quads += item.QuadCount;
        }
        buffers.Upload(quads);
        // The count restarts because the second pass must find each item's quads at the index
        // where the first pass wrote them.
        quads = 0;
        foreach (ref readonly var item in list.Items)
        {
            var solids = item.Solids?.OnGpu as SolidPicture;
            // An item's solids come first, then its own texture; plain white leaves the tint
            // unchanged.
            Gl.BindTexture(Gl.Texture2D, solids?.Texture ?? TextureUploads.IdOf(item.Texture ?? Texture.White));
            QuadBuffers.Draw(quads, item.QuadCount);
            quads += item.QuadCount;
        }
    }
}
